/*
 * Starts a character's skill performance, refreshes the hand and skill inputs and finishes the
 * action one frame later, without waiting for the performance to end.
 */
using System.Collections;

namespace ZarnGame.Battle;

public class UseActiveSkillDAHandler : ClientDAHandlerBase<UseActiveSkillDA>
{
    protected override IEnumerator ExecuteDAInternal(UseActiveSkillDA action, ClientBattleControllerBase controller)
    {
        // Cleared before the performance starts, so no earlier card id is still set during it.
        DisplayerHandler.Instance.PlayedCardId = null;
        var character = controller.FindCharacter(action.playerIndex, this);
        DisplayerHandler.Instance.PerformanceUltimate(
            character.playerBaseData.info.playerDeck.CharacterCardId, character, $"{CharacterEvent.UsingSkill}");
        controller.RefreshInputs(EUIType.Hand | EUIType.Skill);
        yield return null;
        FinishHandler(action);
    }
}
