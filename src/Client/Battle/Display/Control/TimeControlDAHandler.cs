using System.Collections;
using Engine;

namespace ZarnGame;

/// <summary>Slows the stage down. Whoever shows the blow that this is for sets it back.</summary>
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
