using System.Collections;

namespace ZarnGame.Battle;

/// <summary>Life is drained: a ball flies from each victim to the one who gets it.</summary>
public class AbsorbEffectDAHandler : ClientDAHandlerBase<AbsorbEffectDA>
{
    protected override IEnumerator ExecuteDAInternal(AbsorbEffectDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        yield return new DrainFlight(controller, action.from_player, controller.PlaceOf(action.to_player)).Fly();
        SequentiallyExecuteAllSubDA(() => FinishHandler(action));
    }
}
