/*
 * Answers the tutorial's condition on the chosen deck with the grid's current key, or with null
 * while that panel doesn't exist.
 */
namespace ZarnGame.Unseen;

internal sealed class MatchmakingVocabulary : TutorialVocabulary
{
    protected override Dictionary<ETutorialConditionType, Func<string, object?>> OwnValues => new()
    {
        [ETutorialConditionType.MatchMakingPanel_Deck] = _ =>
            Screens.IsPanelExist<NewMatchMakingPanel>() ? Screens.GetPanel<NewMatchMakingPanel>().currentDeckKey : null,
    };
}
