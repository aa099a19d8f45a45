/*
 * Opens the union panel from the lobby, shows the sum of its tabs' hints on the button, and joins
 * a union for an invitation.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The tab bar's way to the union, and the way in for invitation links.</summary>
internal sealed class UnionFeature : LobbyFeature, IUnionInvitations
{
    public override string ButtonId => UnionGOPBase.ConstraintId;

    public override IEnumerable<TesterButton> TesterButtons => [new("UnionGift", static _ => new Test_GetNewSharedUnionGiftRequestAndResponseHandler().Send())];

    public override void OnClick()
    {
        // Must come before ShowPanel, as the panel reads this choice while it opens.
        Screens.GetPanel<UnionPanel>().SetNextOpenWithDefault(true, EUnionSubType.None);
        Screens.ShowPanel<UnionPanel>();
    }

    public override void UpdateButton(ButtonAnimationComponent_WithLevel button)
    {
        (int total, Sprite? sprite) = (0, null);
        // Arguments are evaluated from left to right, so the last one reads the total that
        // AnyHintHasShow has just set. Without a union it stays 0.
        button.ShowHint(UnionPanel.unionData.hasUnionData && Screens.GetPanel<UnionPanel>().AnyHintHasShow(out total, out sprite), total);
        if (button is ButtonAnimationComponent_Guild tab && sprite != null) tab.imgRedHint.Sprite = sprite;
    }

    public void Join(int unionKey, string inviterKey, Action<bool> onDone)
    {
        // Only a direct join counts as success.
        var join = new JoinUnionRequestAndResponseHandler(
            unionKey, pendingMessage: "", isInvited: true, inviterKey, answer => onDone(answer.Result == GameOPResultCode.SuccessDirectJoinUnion));
        // If nothing was sent, the caller is told at once.
        if (!join.TrySend()) onDone(false);
    }
}
