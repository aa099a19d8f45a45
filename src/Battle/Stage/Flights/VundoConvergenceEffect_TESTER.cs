using Engine;

namespace ZarnGame.Battle;

/// <summary>Starts an icon flight between two objects, for tuning the flight's template.</summary>
public class VundoConvergenceEffect_TESTER : Component
{
    private const float FlashSeconds = 2;

    /// <summary>Holds the flight; without one the tester does.</summary>
    public Transform? parent;

    [Part] public SceneObject pointStart = null!;
    [Part] public SceneObject pointEnd = null!;
    [Part] public SceneObject flashEffect = null!;
    public int itemCount;

    /// <summary>A sprite's name below "Sprite/".</summary>
    public string itemImage = "";

    public void OnClick_Test() =>
        VundoConvergenceEffect.Create(
            parent != null ? parent : Transform, pointStart.Transform.Position, pointEnd.Transform.Position, itemImage, itemCount, endCallback: Flash);

    private void Flash()
    {
        var flash = SceneObject.Instantiate(flashEffect, Transform);
        flash.Transform.Position = pointEnd.Transform.Position;
        flash.Active = true;
        Destroy(flash, FlashSeconds);
    }
}
