using System.Collections;

namespace ZarnGame.Battle;

/// <summary>The god over a player does something for them, or to them.</summary>
public class GodActiveDAHandler : ClientDAHandlerBase<GodActiveDA>
{
    protected override IEnumerator ExecuteDAInternal(GodActiveDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        if (action.buff is { BuffType: EBuffType.SpiritCard } && controller.GetCharacter(action.playerIndex) is { } character
            && character.PossessBuffs.GetValueOrDefault(action.buffId) is { } god) god.Active(null);
        FinishHandler(action);
    }
}
