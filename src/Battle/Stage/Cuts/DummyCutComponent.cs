using Engine;

namespace ZarnGame.Battle;

/// <summary>Performs the step of a name for as long as its object lives.</summary>
public class DummyCutComponent : Component
{
    public string _cutName = "";
    [Part] public SceneObjectCut _cut = null!;

    protected override void OnCreated() => DummyCut.AddRealCut(_cutName, _cut);

    protected override void OnDestroyed() => DummyCut.RemoveRealCut(_cutName, _cut);
}
