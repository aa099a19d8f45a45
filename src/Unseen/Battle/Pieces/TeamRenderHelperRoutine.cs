/*
 * Looks up the side's setting and hands it to an endless routine, which applies it once a frame
 * until another side replaces it.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Unseen;

/// <summary>Tints its renderer anew in every frame, for those whose looks something else changes, too.</summary>
public class TeamRenderHelperRoutine : TeamRenderHelper
{
    [Part] public Renderer _renderer = null!;
    [Part] public RigTineSettingObject _tragetAsset = null!;
    [NotCopied] private Routine? _routine;

    public override Task SetTeam(TeamType type)
    {
        // A side without a setting leaves the current tint running.
        if (_tragetAsset.Settings.TryGetValue(type, out var setting))
        {
            // Otherwise the old and the new routine would both tint the renderer in each frame.
            StopRoutine(_routine);
            _routine = StartRoutine(ForceSet(setting));
        }
        return Task.CompletedTask;
    }

    public IEnumerator ForceSet(RigTintColorSettingBase setting)
    {
        while (true)
        {
            setting.Apply(_renderer, _block);
            yield return null;
        }
    }
}
