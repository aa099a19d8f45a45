/*
 * Finds the side's tint in the template's settings and applies it at once, so the returned task is
 * already complete. A side without an entry, or an object without a renderer, stays as it is.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>Tints its renderer once.</summary>
public class TeamRenderHelperSet : TeamRenderHelper
{
    public Renderer? _renderer;
    [Part] public RigTineSettingObject _tragetAsset = null!;

    public Renderer? Renderer => _renderer != null ? _renderer : _renderer = GetComponent<Renderer>();

    public override Task SetTeam(TeamType type)
    {
        if (_tragetAsset.Settings.TryGetValue(type, out var setting) && Renderer is { } renderer) setting.Apply(renderer, _block);
        return Task.CompletedTask;
    }
}
