/*
 * Gives tutorials one condition value: true while a new player's login gift counts as due,
 * otherwise null, checked when asked.
 */
namespace ZarnGame.Client;

internal sealed class MissionVocabulary : TutorialVocabulary
{
    protected override Dictionary<ETutorialConditionType, Func<string, object?>> OwnValues => new()
    {
        [ETutorialConditionType.HasLoginRewardToGet] = static _ => LoginNthDayRewardPanel.IsDue(new ReceiveLoginNthDayRewardGOP().check(Player)) ? true : null,
    };
}
