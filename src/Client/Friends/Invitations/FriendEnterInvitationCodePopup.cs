/*
 * Lets the player type or paste a friend's code and sends it, with the rewards listed from the
 * mail reward table. OnShow prepares the field, the rewards and the button, which is grey once a
 * code has been used. The Enter key and the button both end in OnClick_Enter, and the popup closes
 * itself only when the answer reports success.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Takes a friend's code from a player in the first arenas, and shows what the mail will bring.</summary>
public class FriendEnterInvitationCodePopup : SocialPopupBase
{
    [Part] private InputField codeInput = null!;
    [Part] private ButtonAnimationComponent enterButton = null!;
    [Part] private Text enterText = null!;
    [Part] private SceneObject rewardPart = null!;
    [Part] private MissionRewardItem rewardPre = null!;

    [NotCopied] private readonly List<MissionRewardItem> rewardItems = [];

    /// <summary>Opens it with a code filled in.</summary>
    public static void Open(string code)
    {
        // OnShow empties the field, so the code goes in only after the popup has been opened.
        if (Screens.PopupDirectly<FriendEnterInvitationCodePopup>() is { } popup) popup.codeInput.Value = code;
    }

    public override void OnShow()
    {
        codeInput.Value = "";
        codeInput.TakeFromPasted = UrlBuildAndParse.InvitationCodeIn;
        var rewards = MailRewardExcelManager.Instance.GetMailReward(GameDefinitions.Instance.DEFAULT_INVITATION_REWARD);
        rewardPart.Active = rewards.Count > 0;
        rewardItems.Fill(rewardPre, [.. rewards.Values], static (item, row) => item.SetData(new MailRewardDBEntity(row).ToContent()));
        var isUsed = Player.playerDBEntity!.hasUsedInvitation;
        enterButton.SetInteractableAndGrey(!isUsed);
        enterText.Content = Localizer.GetLocalization("UIInvitationCode", isUsed ? "AlreadyEntered" : "Enter");
    }

    public override void OnShowOver()
    {
        base.OnShowOver();
        // Relies on OnShow having set the button: a player who has already used a code gets no
        // focus in the field.
        if (enterButton.interactable) codeInput.Focus();
    }

    public void OnCodeEditEnded()
    {
        if (codeInput.EndedBy == EditEnd.Enter) OnClick_Enter();
    }

    public void OnClick_Enter()
    {
        // A field with nothing but spaces counts as empty and sends no request; " k7qz " is sent
        // as "K7QZ".
        if (codeInput.Value.Trim() is not { Length: > 0 } code) FriendTexts.Toast("UIInvitationCode", "InvitationCodeCannotBeNull");
        else ConnectionController.Instance.SendInvitationCodeRelationshipRequest(code.ToUpperInvariant(), static response =>
        {
            // After a refusal the popup stays open with the code still in it, ready to be
            // corrected.
            if (response.Result.IsGeneralSuccsess()) Screens.ClosePopupDirectly<FriendEnterInvitationCodePopup>();
        });
    }
}
