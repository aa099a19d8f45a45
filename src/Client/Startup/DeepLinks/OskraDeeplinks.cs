using Engine;

namespace ZarnGame.Client;

/// <summary>
/// Keeps the link that the game was opened with. It is sent with every login until <see cref="ExecuteDeepLinkFunction"/> runs it.
/// Each action holds back the connection's queued commands, and releases them on every way out.
/// </summary>
public sealed class OskraDeeplinks : MonoSingleton<OskraDeeplinks>
{
    public string deepLinkStr = "";

    private bool isRunnable;

    /// <summary>Decided when it is read, because the link can arrive before the settings that name the web prefix.</summary>
    public EDeepLinkType deepLinkType => !isRunnable ? EDeepLinkType.None
        : UrlBuildAndParse.IsSimpleDeckURL(deepLinkStr) ? EDeepLinkType.Deck
        : UrlBuildAndParse.IsSimpleReplayURL(deepLinkStr) ? EDeepLinkType.Replay
        : UrlBuildAndParse.IsSimpleUnionInviteURL(deepLinkStr) ? EDeepLinkType.InviteUnion
        : UrlBuildAndParse.IsSimpleInvitationURL(deepLinkStr) ? EDeepLinkType.InvitationCode
        : EDeepLinkType.None;

    private static ConnectionController Connection => ConnectionController.Instance;

    public void onDeeplink(string link)
    {
        deepLinkStr = link;
        isRunnable = true;
        TutorialRuntimeManager.StaticRecheckTutorial();
    }

    /// <summary>A link from the push kit is only sent with the login.</summary>
    public void OnDynamicLink(string link)
    {
        deepLinkStr = link;
        isRunnable = false;
    }

    /// <summary>Queues the link's action behind the commands of the login instead of leaving it to the tutorial.</summary>
    public void onDeeplinkOld(string link)
    {
        onDeeplink(link);
        int priority = deepLinkType switch { EDeepLinkType.Deck => 20, EDeepLinkType.Replay => 25, EDeepLinkType.InviteUnion => 30, _ => 35 };
        if (deepLinkType != EDeepLinkType.None) Connection.StoreActionOrExecuteRightAway((priority, ExecuteDeepLinkFunction));
    }

    public void ClearDeepLink()
    {
        deepLinkStr = "";
        isRunnable = false;
    }

    /// <summary>Runs the stored link and forgets it.</summary>
    public void ExecuteDeepLinkFunction()
    {
        var (link, type) = (deepLinkStr, deepLinkType);
        ClearDeepLink();
        if (type == EDeepLinkType.None) return;
        Connection.HoldActions();
        if (type == EDeepLinkType.Replay) Action_Replay(link);
        else if (type == EDeepLinkType.Deck) Action_CopyDeck(link);
        else if (type == EDeepLinkType.InviteUnion) Action_InviteToUnion(link);
        else Action_InvatitaionCode(link);
    }

    private static void Action_Replay(string link)
    {
        if (Find<IReplayLinkPopup>() is { } popup)
        {
            popup.Init(link);
            Screens.PopupDirectly(popup.GetType());
        }
        Connection.RunAction();
    }

    private static void Action_CopyDeck(string link)
    {
        if (!DeckPanelPre.RefusesEditing())
        {
            var editor = Screens.ShowPanel<NewCardDeckPanel>();
            Screens.Ask(Localizer.GetLocalization("UITextCategory", "CreateNewDeckByDeepLink"), () => editor.CreateDeckFromCopy(link));
        }
        ReleaseWhenClosed(Screens.currentPopup).Forget();
    }

    /// <summary>The back key and other screens close a message without calling its buttons.</summary>
    private static async Task ReleaseWhenClosed(UIBase? message)
    {
        await Delay.Until(() => message == null || !message.IsOpen);
        if (!Connection.IsPlayerLoaded) return;
        Connection.ClearBuffer();
        Connection.RunAction();
    }

    private static void Action_InviteToUnion(string link)
    {
        if (!UrlBuildAndParse.ResolveInviteToUnionURL(link, out int unionKey, out string inviterKey, out _)) Connection.RunAction();
        else if (LobbyFeatures.All.OfType<IUnionInvitations>().FirstOrDefault() is { } unions) unions.Join(unionKey, inviterKey, JoinUnionCallback);
        else JoinUnionCallback(hasJoined: false);
    }

    private static void JoinUnionCallback(bool hasJoined)
    {
        if (hasJoined) LobbyFeatures.Open("union");
        Connection.RunAction();
    }

    private static void Action_InvatitaionCode(string link)
    {
        FriendEnterInvitationCodePopup.Open(UrlBuildAndParse.InvitationCodeIn(link));
        Connection.RunAction();
    }

    private static T? Find<T>() where T : class
    {
        var popup = Screens.GetPopupImplementing<T>();
        if (popup is null) Screens.ShowNotFinishPanel();
        return popup;
    }
}
