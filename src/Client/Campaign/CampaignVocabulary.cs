/*
 * Gives tutorials their words for campaigns: conditions can read the last finished quest and an
 * entry's place in the open ChallengePopup, and an action shows or hides the top quest bar.
 */
namespace ZarnGame.Client;

internal sealed class CampaignVocabulary : TutorialVocabulary
{
    protected override Dictionary<ETutorialConditionType, Func<string, object?>> OwnValues => new()
    {
        [ETutorialConditionType.Battle_FinishedMissionIndex] = _ => ClientBattleControllerBase.Instance?.campaignController.GetLastUIFinishedMissionIndex(),
        [ETutorialConditionType.SingleBattleItemPosition] = entry => Screens.currentPopup is ChallengePopup popup ? popup.GetSubItemPosition(entry) : null,
    };

    protected override Dictionary<ETutorialActionType, Action<TutorialActionData>> OwnActions => new()
    {
        [ETutorialActionType.ShowCampaignMissionBar] = action =>
        {
            var bar = Screens.GetPanel<CampaignMissionPanel>(EUIPanelType.Bar);
            // Set before the bar is shown, because its presentation reads it to choose between
            // explanation and stepping back. An unreadable value counts as false.
            bar.ShowMissionAnim = TutorialActions.Boolean(action.strParam2) ?? false;
            if (TutorialActions.Boolean(action.strParam1) == true) bar.Anim_ShowPanel();
            else bar.Anim_HidePanel();
        },
    };
}
