using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Shows a character's token on a screen. A click plays an animation.</summary>
public class CharCardInfoPanel_Rig : Component
{
    private const int BeforePanel = 5;

    public Vector3 rigPos;

    /// <summary>Canvas units per unit of the stage.</summary>
    public float rigScale = 1;
    public PlayerState[] possibleStates = [PlayerState.AtkUp, PlayerState.AtkGen, PlayerState.Happy, PlayerState.Win];
    [NotCopied] private RigBattleCharacter? currentRig;
    [NotCopied] private CancellationTokenSource? _cts;

    /// <summary>Of the figure's animations; 0 freezes it.</summary>
    public float Speed
    {
        get;
        set
        {
            field = value;
            if (currentRig != null && currentRig.animator != null) currentRig.animator.Speed = value;
        }
    } = 1;

    /// <summary>If called several times in a row, only the last call shows a character.</summary>
    /// <param name="modelID">The skin; empty for the default one.</param>
    public void CreateRig(int charId, int panelOrder, string modelID = "")
    {
        _cts?.Cancel();
        _cts = new();
        InitSinglePrefab(charId, modelID, panelOrder, _cts.Token).Forget();
    }

    public void OnClickRig()
    {
        if (currentRig != null && currentRig.animator != null)
            currentRig.animator.SetTrigger($"{possibleStates[(int)Object.World.Random.Next(0, possibleStates.Length)]}");
    }

    protected override void OnDestroyed() => _cts?.Cancel();

    private async Task InitSinglePrefab(int charId, string modelID, int panelOrder, CancellationToken cancel)
    {
        if (currentRig != null) Destroy(currentRig.Object);
        currentRig = null;
        var template = await StaticDataGetter.LoadCharacterPrefabAsync(charId, modelID);
        if (cancel.IsCancellationRequested || template == null) return;
        var shown = SceneObject.Instantiate(template, Transform);
        shown.Transform.LocalPosition = rigPos;
        shown.Transform.LocalScale *= rigScale;
        currentRig = shown.GetComponent<RigBattleCharacter>()!;
        currentRig.SetRotation(EDirection.Middle);
        if (currentRig.animator != null) currentRig.animator.Speed = Speed;
        if (currentRig.rigBillboard != null) currentRig.rigBillboard.FaceLikeParent();
        if (currentRig.meshRenderer is not { } figure) return;
        figure.Order = panelOrder + BeforePanel;
        if (GetComponentInParent<Canvas>() is { } canvas) figure.SortingLayer = canvas.SortingLayer;
    }
}
