/*
 * Tells the tutorial whether the default homeland is in use, which also holds while there are no
 * player settings.
 */
namespace ZarnGame.Client;

internal sealed class HomelandVocabulary : TutorialVocabulary
{
    protected override Dictionary<ETutorialConditionType, Func<string, object?>> OwnValues => new()
    {
        [ETutorialConditionType.IsUseDefaultHomeland] = _ => Player.playerSetting?.IsUsingHomeLandMap != true,
    };
}
