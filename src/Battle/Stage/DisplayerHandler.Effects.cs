using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

public partial class DisplayerHandler
{
    private static readonly AsyncLocal<bool> isTaskSilent = new();

    /// <summary>Creates an effect at the world's origin; it destroys itself when it ends.</summary>
    /// <param name="onTrigger">Called when it strikes, with the number from its clip.</param>
    /// <returns>null, without any callback, if no effect has that name.</returns>
    public SceneObject? GetAnimationObject(string? effectName, Action<int>? onTrigger = null, Action? onFinish = null)
    {
        if (string.IsNullOrEmpty(effectName) || StaticDataGetter.LoadEffectObject(LookOf(effectName, PlayedCardId)) is not { } effect) return null;
        if (IsHeard) AudioManager.Instance.PlaySound(AudioResource.GetSoundOfEffect(effectName), loop: false);
        if (effect.GetComponent<ItemControllerBase>() is null) effect.AddComponent<ItemControllerBase>();
        if (effect.GetComponent<Animator>() is { } animator) animator.Speed = ClientBattleControllerBase.BattleAnimSpeed;
        effect.Transform.SetParent(displayerParent, keepWorldPlace: false);
        effect.Transform.SetAsFirstSibling();
        StandInFront(effect);
        if (isAnimPause) FreezeAllDisplay();
        var moments = GetOrAdd<ObjectEffectWithTrigger>(effect);
        moments.SetDisplayType(IsQuiet || ClientBattleControllerBase.Instance is null ? EffectDisplayType.Demo : EffectDisplayType.Normal);
        moments.OnTriggerDelegate = onTrigger;
        moments.OnFinishDelegate = () =>
        {
            onFinish?.Invoke();
            Destroy(effect);
        };
        return effect;
    }

    /// <summary>On a cell of the board.</summary>
    /// <param name="addSortingLayer">Added to the order of effects.</param>
    public SceneObject? SetEffect(string? effectName, Vector2 targetPosition, Action<int>? onTrigger = null, Action? onFinish = null, int addSortingLayer = 0)
    {
        if (GetAnimationObject(effectName, onTrigger, onFinish) is not { } effect) return null;
        var caster = ItemControllerBase.CurrentSlot is { } slot ? new Vector2(slot.x, slot.y) : Vector2.Zero;
        effect.GetComponent<ItemControllerBase>()!.SetCastingAndTargetPosition(caster, targetPosition);
        GetOrAdd<ObjectEffectLayerManager>(effect)
            .SetLayer((int)targetPosition.X, (int)targetPosition.Y, addSortingLayer + SortingLayerExtension.SORTINGORDER_EFFECT);
        return effect;
    }

    /// <summary>The event's sound, and its effect on a cell of the board.</summary>
    public SceneObject? SetEffect(TriggerEvent trigger, Vector2 targetPosition, Action<int>? onTrigger = null, Action? onFinish = null)
    {
        SetEffect(trigger);
        return SetEffect(AudioResource.GetEffectName(trigger), targetPosition, onTrigger, onFinish);
    }

    public void SetEffect(string? effectName, List<MapGridSlot> slots)
    {
        foreach (var slot in slots) SetEffect(effectName, new Vector2(slot.x, slot.y));
    }

    /// <summary>At a place of the world. An effect that doesn't move is over at once and stays.</summary>
    public SceneObject? SetEffect(string? effectName, Vector3 realPosition, Action<int>? onTrigger = null, Action? onFinish = null)
    {
        if (GetAnimationObject(effectName, onTrigger, onFinish) is not { } effect) return null;
        effect.Transform.Position = realPosition;
        if (effect.GetComponent<Animator>() is null) onFinish?.Invoke();
        return effect;
    }

    /// <summary>Plays the event's sound and its effect at a world position. With sounds off the effect is skipped too, but the callbacks still run.</summary>
    public void SetEffect(TriggerEvent trigger, Vector3 realPosition, Action<int>? onTrigger = null, Action? onFinish = null)
    {
        var isShown = ClientDataController.Instance.clientLocalData.SFX_on;
        if (!isShown || SetEffect(AudioResource.GetEffectName(trigger), realPosition, onTrigger, onFinish) is null)
        {
            onTrigger?.Invoke(0);
            onFinish?.Invoke();
        }
        if (isShown) SetEffect(trigger);
    }

    /// <summary>The event's sound alone.</summary>
    public void SetEffect(TriggerEvent trigger)
    {
        if (IsHeard) AudioManager.Instance.PlaySound(trigger);
    }

    /// <summary>An effect of the whole board: it stands at the world's origin unless its item controller places it.</summary>
    public SceneObject? SetEffectWithFixPos(string? effectName, Action<int>? onTrigger = null, Action? onFinish = null)
    {
        if (GetAnimationObject(effectName, onTrigger, onFinish) is not { } effect) return null;
        effect.GetComponent<ItemControllerBase>()!.InitController();
        GetOrAdd<ObjectEffectLayerManager>(effect).SetLayerWithNameAndOrder(SortingLayerNames.FrontObjectLayer, SortingLayerExtension.SORTINGORDER_EFFECT);
        return effect;
    }

    public void ShowAnimOnCharacterHead(string? effectName, Vector3 position, Action<int>? onTrigger = null, Action? onFinish = null)
    {
        if (GetAnimationObject(effectName, onTrigger, onFinish) is { } effect) effect.Transform.Position = position;
    }

    /// <summary>By default an effect is drawn in front of all tokens; a template may set its own layer.</summary>
    private static void StandInFront(SceneObject effect)
    {
        if (effect.GetComponentInChildren<Renderer>(includeInactive: true) is not { SortingLayer: "" }) return;
        GetOrAdd<ObjectEffectLayerManager>(effect).SetLayerWithNameAndOrder(SortingLayerNames.FrontObjectLayer, SortingLayerExtension.SORTINGORDER_EFFECT);
    }

    /// <summary>Makes what the calling task shows from now on silent. A preview repeats until the player decides.</summary>
    public static void SilenceTask() => isTaskSilent.Value = true;

    private static bool IsHeard => !IsQuiet && !isTaskSilent.Value;

    /// <summary>Battles that only decorate a screen make no sounds.</summary>
    private static bool IsQuiet => ClientBattleControllerBase.Instance is { } battle && battle.IsOnlyWatched();

    internal static T GetOrAdd<T>(SceneObject on) where T : Component, new() => on.GetComponent<T>() is { } found ? found : on.AddComponent<T>();
}
