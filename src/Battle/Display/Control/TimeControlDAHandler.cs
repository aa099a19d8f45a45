using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Slows the stage down. The handler of the lethal hit restores the time scale.</summary>
public class TimeControlDAHandler : ClientDAHandlerBase<TimeControlDA>
{
    protected override IEnumerator ExecuteDAInternal(TimeControlDA action, ClientBattleControllerBase controller)
    {
        if (!controller.IsOnlyWatched())
        {
            Clock.TimeScale = action.timeScale;
            yield return null;
        }
        FinishHandler(action);
    }
}
