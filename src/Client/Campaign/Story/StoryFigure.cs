using System.Collections;
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The place of a series' hero. The figure sleepwalks while its next stage is locked, and stands in the dark while the series is.</summary>
[NeedsRect]
public class StoryFigure : Component
{
    internal static readonly SKColor Dimmed = new(155, 155, 155);

    /// <summary>For heroes whose series is locked: violet like all shade, and light enough for the figure to be read.</summary>
    internal static readonly SKColor Unknown = new(0x4A, 0x37, 0x99);

    [NotCopied] public RigBattleCharacter? charGO;
    [NotCopied] private string modelName = "";
    [NotCopied] private StoryButtonState state;

    /// <summary>Keeps the figure if it is the same hero's. An unknown name leaves the place empty.</summary>
    /// <param name="model">"Zephine", or with a skin "Zephine_Midnight".</param>
    public void Show(string model, StoryButtonState seriesState)
    {
        if (model != modelName)
        {
            Transform.RemoveAllChilds();
            var template = StaticDataGetter.LoadCharacterPrefab(model.Contains('_') ? model : $"{model}/Default");
            modelName = model;
            charGO = template == null ? null : ScreenFigure.Create(template, Transform, canvasOrder: 0);
        }
        state = seriesState;
        Pose();
    }

    public void Play(string movement)
    {
        if (charGO != null && charGO.animator is { IsActiveAndEnabled: true } animator) animator.SetTrigger(movement);
    }

    /// <summary>A popup's order changes with what lies beneath it, and an animator forgets its state while it is off.</summary>
    protected override void OnEnabled() => StartRoutine(PosingSoon());

    private IEnumerator PosingSoon()
    {
        yield return null;
        Pose();
    }

    private void Pose()
    {
        if (charGO == null) return;
        var renderer = charGO.meshRenderer!;
        renderer.Order = (Object.GetComponentInParent<Canvas>(includeInactive: true) is { } canvas ? canvas.Order : 0) + 1;
        renderer.Overrides = new();
        renderer.Overrides.SetColor("_Color", state switch
        {
            StoryButtonState.AllLocked => Unknown,
            StoryButtonState.MiddleLocked => Dimmed,
            _ => SKColors.White,
        });
        charGO.animator!.Speed = state == StoryButtonState.AllLocked ? 0 : 1;
        Play(state == StoryButtonState.MiddleLocked ? "Sleepwalk" : "Idle");
    }
}
