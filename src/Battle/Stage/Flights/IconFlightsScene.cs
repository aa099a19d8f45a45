/*
 * Registers one step per way of flying, each making a fresh instance when it runs and reading the
 * tester's two points at that moment.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>The three ways in which gains can fly to a counter.</summary>
public sealed class IconFlightsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        var tester = Make<VundoConvergenceEffect_TESTER>();
        Step("icons", tester.OnClick_Test);
        Step("stream", () => Make<ConvergenceEffect>().Initial(150, From(), To(), FinalRewardType.Diamond));
        Step("burst", () => Make<ConvergenceEffectGai>().Initial(400, From(), To(), FinalRewardType.Experience, null));

        Vector3 From() => tester.pointStart.Transform.Position;
        Vector3 To() => tester.pointEnd.Transform.Position;
    }

    /// <summary>
    /// The prefab is looked up by the component type's name, so renaming a class means renaming its
    /// prefab.
    /// </summary>
    private T Make<T>() where T : Component => SceneObject.Instantiate(StaticDataGetter.LoadPrefab(typeof(T).Name)!, Canvas.Transform).GetComponent<T>()!;
}
