using Engine;

namespace ZarnGame.Battle;

/// <summary>Plays steps of the stage one after another.</summary>
public class CutSystem : Singleton<CutSystem>
{
    /// <summary>Each step begins on a later frame than the end of the one before. A step that fails ends the run.</summary>
    public async Task ExecuteCuts(List<ICut> cuts, CancellationToken cancel)
    {
        Log.Info("[CutSystem.ExecuteCuts] Start");
        // Steps may add others while they play.
        for (var i = 0; i < cuts.Count; i++)
        {
            await cuts[i].Play(cancel);
            await Delay.NextFrame();
        }
        Log.Info("[CutSystem.ExecuteCuts] End");
    }

    public void ResetCuts(List<ICut> cuts)
    {
        Log.Info("[CutSystem.ResetCuts] Start");
        foreach (var cut in cuts) cut.Refresh();
        Log.Info("[CutSystem.ResetCuts] End");
    }
}
