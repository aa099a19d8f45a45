/*
 * Answers the tutorial condition HasPayRankEvent with the current PayRankButton.HasEvent, whatever
 * argument the condition carries.
 */
using static ZarnGame.ETutorialConditionType;

namespace ZarnGame.Client;

internal sealed class PayRankVocabulary : TutorialVocabulary
{
    protected override Dictionary<ETutorialConditionType, Func<string, object?>> OwnValues => new() { [HasPayRankEvent] = static _ => PayRankButton.HasEvent };
}
