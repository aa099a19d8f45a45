using Engine;

namespace ZarnGame.Client;

/// <summary>Asks whether the account is to be bound to the social-network user, and shows the account that would lose that binding.</summary>
public class SocialNetBindingPanel : UIPopupBase
{
    public const string Category = "UISocialNetBinding";

    [Part] public SocialNetInfoPanel socialNetInfo = null!;
    [Part] public BindingAccountInfo beforeAccountInfo = null!;
    [Part] public BindingAccountInfo afterAccountInfo = null!;
    [Part] public SceneObject arrowImage = null!;
    [Part] public Text messageText = null!;

    private Action<BindingWithSocialNetResponse>? AfterBindingCallback;

    private static PlayerDBEntity Own => Player.playerDBEntity!;

    private float BeforeX => beforeAccountInfo.Object.Rect.AnchoredPosition.X;

    /// <summary>Logs in to the social network, asks the server which account is bound to that user, and opens the popup.</summary>
    public static void Begin() => PlatformKits.Current.SocialNet?.LogIn(GameDefinitions.Instance.SN_REQUIRE_PERMISSIONS, static token =>
    {
        if (token is null) Screens.ShowLifeTimeMessage(ConnectionController.Text("SocialNetLoginFail"));
        else new GetPreviusBindingAccountDataRequestAndResponseHandler(token.UserId).Send();
    });

    /// <param name="bound">The account that is bound already, if any.</param>
    public void InitData(PlayerDBEntity? bound, Action<BindingWithSocialNetResponse>? callback = null)
    {
        AfterBindingCallback = callback;
        afterAccountInfo.SetData(Own);
        beforeAccountInfo.SetData(bound);
        beforeAccountInfo.Object.Active = arrowImage.Active = bound is not null;
        messageText.Content = string.Format(Localizer.GetLocalization(Category, bound is null ? "BindingMessage" : "AlreadyBindingMessage"), bound?.PlayerKey);
        // The user stands above the account that is theirs now.
        afterAccountInfo.Object.Rect.AnchoredPosition = afterAccountInfo.Object.Rect.AnchoredPosition with { X = bound is null ? 0 : -BeforeX };
        socialNetInfo.SetData(bound is null ? 0 : BeforeX);
    }

    public void OnClick_YES()
    {
        if (isDeleting || PlatformKits.Current.SocialNet?.CurrentToken is not { } token) return;
        var binding = new LoginData { PlayerKey = Own.PlayerKey, LoginToken = token.TokenString, LoginMethod = LoginType.SocialNet };
        var request = new BindingWithSocialNetRequestAndResponseHandler(binding, AfterBindingCallback);
        // Sent once the waiting panel is up, or a quick answer would leave it there for good.
        Screens.ClosePopupDirectly<SocialNetBindingPanel>(() => Screens.PopupDirectly<WaitingPanel>(request.Send));
    }

    public void OnClick_NO() => Screens.ClosePopupDirectly<SocialNetBindingPanel>();
}
