/*
 * Lets tutorials test the union's state and open the donation popup. The lambdas read Player and
 * UnionPanel when they are called; a null value means there is no union data or no open tab to
 * report.
 */
using static ZarnGame.ETutorialActionType;
using static ZarnGame.ETutorialConditionType;

namespace ZarnGame.Client;

internal sealed class UnionVocabulary : TutorialVocabulary
{
    protected override Dictionary<ETutorialConditionType, Func<string, object?>> OwnValues => new()
    {
        [Permanent_HasDonateCardNotice] = _ => Player.notReceivedDonateCardNotifications is { Count: > 0 },
        [GuildMemberCount] = _ => Player.playerUnion is { hasUnionData: true } union ? union.unionMembers.Count : null,
        [Union_Sub_Panel_Type] = _ => UnionPanel.Shown is { CurrentSubPanel: { } tab } ? tab.unionSubType : null,
    };

    protected override Dictionary<ETutorialActionType, Action<TutorialActionData>> OwnActions => new()
    {
        [ShowDonateCardNotification] = With(() => Player.notReceivedDonateCardNotifications, donations =>
        {
            if (donations.Count > 0 && Player.unionAskingCard is { } request)
            {
                Screens.GetPopup<DonateCardNotificationPanel>().SetData(request, donations);
                Screens.PopupDirectly<DonateCardNotificationPanel>();
            }
            // Emptied also when no popup was opened for want of a request, after which
            // Permanent_HasDonateCardNotice is false until new donations arrive.
            donations.Clear();
        }),
    };
}
