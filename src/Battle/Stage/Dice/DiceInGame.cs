using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>A die that is thrown in a battle, and the camera that shows it over the board. Its throw over, it is destroyed.</summary>
public class DiceInGame : Component
{
    private const float LayoutWidth = 1920;
    private const float LayoutHeight = 1080;
    private const string Outline = "_Outline";

    [Part] public CreateDiceFromValue_FlipVer realDiceScript = null!;
    [Part] public Camera cameraForDice = null!;
    [Part] public MeshRenderer meshRenderer = null!;

    // Where the second and the third die of a throw lie, seen from the first.
    public Vector3 rangeMax = new(-10, -10, 50);
    public Vector3 rangeMin = new(0, -10, -50);

    public bool IsRolling => realDiceScript.Rolling;

    protected override void OnCreated()
    {
        Object.SetLayerRecursively_Morvia((int)LayerIndex.BattleDice);
        cameraForDice.Layers = GameobjectLayer.GetSingleLayerIndex(LayerIndex.BattleDice);
    }

    /// <param name="targetLength">Seconds until it lies.</param>
    /// <param name="diceExcel">The look that this die was made from.</param>
    public void Init(int value, float targetLength, CustomDiceExcelEntity diceExcel)
    {
        SetMatOutlineWidth(SetCameraFOV());
        Transform.LocalScale = Vector3.One;
        realDiceScript.Init(value, targetLength);
        DisplayerHandler.Instance.SetEffect(TriggerEvent.Dice);
    }

    public void MoveDice(int index, int totalDiceCount) => Transform.Position += Math.Min(index, totalDiceCount) switch
    {
        1 => rangeMax,
        2 => rangeMin,
        _ => Vector3.Zero,
    };

    /// <summary>The first die's camera shows all dice of a throw.</summary>
    public void CloseCamera() => cameraForDice.Enabled = false;

    /// <summary>Narrow screens see as much from side to side as others.</summary>
    /// <returns>The camera's angle before, as a share of the new one.</returns>
    public float SetCameraFOV()
    {
        var screen = Object.World.Screen;
        if (screen.Aspect >= LayoutWidth / LayoutHeight) return 1;
        var before = cameraForDice.FieldOfView;
        var half = MathF.Tan(before / 2 * MathF.PI / 180) * LayoutWidth / (screen.Width * LayoutHeight / screen.Height);
        if (half <= 0) throw new InvalidOperationException("SetCameraFOV: camera origin field of view <= 0");
        cameraForDice.FieldOfView = 2 * MathF.Atan(half) * 180 / MathF.PI;
        return before / cameraForDice.FieldOfView;
    }

    public void SetMatOutlineWidth(float ratio)
    {
        var own = meshRenderer.Overrides ??= new();
        var width = own.TryGetFloat(Outline, out var set) ? set : meshRenderer.Material is { } material ? material.GetFloat(Outline) : 0;
        own.SetFloat(Outline, width * ratio);
        meshRenderer.Redraw();
    }
}
