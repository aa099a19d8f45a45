/*
 * Lets a lesson's conditions ask the current battle whether a forced step can be taken and which
 * account flag its end has earned.
 */
using static ZarnGame.ETutorialConditionType;

namespace ZarnGame.Client;

internal sealed class ScriptedBattleVocabulary : TutorialVocabulary
{
    /// <summary>
    /// The step's ID comes as text; if it isn't an integer, or no scripted battle is running, the
    /// value is null.
    /// </summary>
    protected override Dictionary<ETutorialConditionType, Func<string, object?>> OwnValues => new()
    {
        [Battle_CanTakeStep] = id => TutorialActions.Integer(id) is { } step ? ClientTutorialFakeBattleController.SpecificInstance?.CanTakeStep(step) : null,

        // These battles have a conclusion only after a win; type 4 gets one whatever the outcome.
        [Battle_EarnedFlag] = _ => ClientBattleControllerBase.Instance switch
        {
            ClientTutorialFakeBattleController { finishBattleEvent: not null } scripted => scripted.WinFlag,
            ClientTutorialFakeBattleController_NewQuib_Battle_AI { finishBattleEvent: not null } => PlayerData.ThirdBattle,
            _ => null,
        },
    };
}
