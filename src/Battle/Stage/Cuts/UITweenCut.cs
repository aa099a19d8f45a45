using Engine;

namespace ZarnGame.Battle;

/// <summary>Shows an element of the interface as a step of a cut.</summary>
public class UITweenCut : SceneObjectCut
{
    [Part] public UIShowTweener _tweener = null!;

    public override Task Play(CancellationToken cancel) => _tweener.Play(cancel);

    public override void Refresh() => _tweener.Rewind();
}
