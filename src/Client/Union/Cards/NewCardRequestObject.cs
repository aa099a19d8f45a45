/*
 * Shows one member's request and lets the player give a copy to it. SetData must run before either
 * button is used, because both handlers read askingData. A donation goes to the server, and only a
 * successful answer starts the effects for the earnings and the donation points.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>A member's request on the card tab, with the button that gives a copy to it.</summary>
[NeedsRect]
public class NewCardRequestObject : Component
{
    [Part] public PieceImage bgImg = null!;
    [Part] public Image portrait = null!;
    [Part] public Text txtPlayerName = null!;
    [Part] public Text txtDate = null!;
    [Part] public CardRequestSubObject subObject = null!;
    [Part] public Text txtDonate = null!;
    [Part] public ButtonAnimationComponent donateButton = null!;
    [Part] public SceneObject infoButton = null!;
    [Part] public RectTransform pivotForDesBar = null!;

    [field: NotCopied]
    public UnionAskingCardDBEntity askingData { get; private set; } = null!;

    /// <summary>Lets a donation's experience and money fly to the resource bar.</summary>
    public static void ShowEarnings(List<SingleFinalRewardData>? rewards, Vector3 from)
    {
        if (rewards is null) return;
        // Rewards with a quantity of zero or less are left out. FindAll builds a new list, so the
        // answer's own list stays as it was.
        var earned = new FinalRewardData { rewards = rewards.FindAll(static reward => reward.quantity > 0) };
        ConnectionController.Instance.UpdatePlayerStat(earned, hasOriginPos: true, from);
    }

    public void SetData(UnionAskingCardDBEntity request)
    {
        askingData = request;
        var isOwn = UnionUIHelper.Instance.IsSelf(request.AskingPlayerKey);
        // Null when the asker is not found among the members; the name is then left blank.
        var asker = UnionUIHelper.Instance.GetUnionMemberData(request.AskingPlayerKey)?.memberTinyData;
        bgImg.Piece = isOwn ? "row mine=yes" : "row mine=no";
        portrait.Sprite = UnionUIHelper.Instance.GetSmallPortrait(request.AskingPlayerKey, asker);
        txtPlayerName.Content = asker?.playerName ?? "";
        txtDate.Content = ReplayTexts.AgeOf(request.AskTime);
        subObject.SetData(request.CardID, request.ReceiveNumber, request.TargetNumber);

        // Runs only the check of the donation, to choose the look and the caption of the button.
        var result = new UnionCard_DonateCardGOP(request.Key).check(Player);
        infoButton.Active = donateButton.Object.Active = !isOwn;
        // The button stays pressable when the check fails and only looks disabled, so a press
        // still reaches OnClick_Donate.
        donateButton.SetInteractable(interactable: true, showInteractable: result.IsGeneralSuccsess());
        // Only the limit of donation points has a caption of its own; after other refusals the
        // button still reads "Donate".
        txtDonate.Content = UnionTexts.Get(result == GameOPResultCode.UnionCard_Donate_DonatePointrLimitReachError ? "DonateLimit" : "Donate");
    }

    /// <summary>A grey button shows why the check refuses.</summary>
    public void OnClick_Donate()
    {
        // Taken before sending, so the effects start where the player pressed even if the list has
        // moved when the answer arrives.
        var from = donateButton.Transform.Position;
        ConnectionController.Instance.SendUnionDonateCardRequestNew(askingData.Key, answer =>
        {
            if (!answer.resultCode.IsGeneralSuccsess()) return;
            ShowEarnings(answer.rewardList, from);
            // The player may have changed tabs in the meantime, so the points are animated only if
            // the card tab is the current one.
            if (UnionPanel.Shown is { CurrentSubPanel: UnionCardSubPanel tab }) tab.UpdateDonationPointSmoothly(from);
        });
    }

    public void Onclick_InfoButton()
    {
        // The bar is filled and given its anchor before it is shown.
        Screens.GetPanel<RequestedCardDescriptionBar>(EUIPanelType.Bar).Init(pivotForDesBar, askingData);
        Screens.ShowBar<RequestedCardDescriptionBar>();
    }
}
