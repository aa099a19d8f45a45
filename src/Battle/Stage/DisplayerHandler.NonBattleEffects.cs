using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Effects on the interface, in and out of battle, and the veil behind whatever the players shall look at.</summary>
public partial class DisplayerHandler
{
    /// <summary>In front of every screen.</summary>
    private const int ScreenEffectOrder = 700;

    /// <summary>Effects are made for the stage: one of its units is as long as ten of the interface.</summary>
    private const float InterfaceScale = 10;

    [NotCopied] private readonly Dictionary<string, SceneObject> nonBattleEffect_dic = [];
    [NotCopied] private ItemControllerBase? blackBack;

    /// <param name="isDeleteOld">All earlier ones go; otherwise only those that have ended.</param>
    public void CreateNonBattleEffect(string effectName, Vector2 position, bool isDeleteOld = false, Action? onFinish = null)
    {
        foreach (var (key, old) in nonBattleEffect_dic.ToArray())
        {
            if (isDeleteOld || old == null || HasPlayed(old)) DestroyNonBattleEffect(key);
        }
        if (GetAnimationObject(effectName, null, onFinish) is not { } effect) return;
        if (UI_Parent is { } screen)
        {
            effect.Transform.SetParent(screen, keepWorldPlace: false);
            effect.Transform.LocalScale *= InterfaceScale;
            foreach (var renderer in effect.GetComponentsInChildren<Renderer>(includeInactive: true))
            {
                renderer.SortingLayer = "";
                renderer.Order = ScreenEffectOrder;
            }
        }
        effect.Transform.Position = new Vector3(position, effect.Transform.Position.Z);
        effect.Name = FreeKey(effectName);
        nonBattleEffect_dic[effect.Name] = effect;
    }

    /// <param name="effectName">The name that the effect's object got.</param>
    public void DestroyNonBattleEffect(string effectName)
    {
        if (nonBattleEffect_dic.Remove(effectName, out var effect)) Destroy(effect);
    }

    /// <summary>Darkens all that stands below the tokens.</summary>
    public void ShowBlackBack()
    {
        if (blackBack != null) Destroy(blackBack.Object);
        blackBack = null;
        if (SetEffect(blackBackName, Vector2.Zero) is not { } veil) return;
        blackBack = veil.GetComponent<ItemControllerBase>();
        GetOrAdd<ObjectEffectLayerManager>(veil)
            .SetLayerWithNameAndOrder(SortingLayerNames.FrontObjectLayer, SortingLayerExtension.SORTINGORDER_PLAYER_INACTIVE - 1);
    }

    public void HideShowBlackBack()
    {
        if (blackBack is BlackBackItemController closing && closing != null) closing.CloseBlackBack();
        else if (blackBack != null) Destroy(blackBack.Object);
        blackBack = null;
    }

    private static bool HasPlayed(SceneObject effect) =>
        effect.GetComponentsInChildren<ParticleSystem>() is { Count: > 0 } particles && !particles.Exists(static system => system.IsPlaying);

    private string FreeKey(string effectName)
    {
        var number = nonBattleEffect_dic.Count;
        for (var next = 0; nonBattleEffect_dic.ContainsKey(effectName + number); next++) number = next;
        return effectName + number;
    }
}
