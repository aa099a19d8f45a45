/*
 * Holds what the buff figures on a token have in common: their renderers, their number, their
 * place in the drawing order and their turn in a group. OnCreated collects the renderers once, and
 * SetLayer later applies layer and order to them through Put. A group is numbered with SetMyIndex
 * and then started with SetMinLayerAndGroupMemberList; from then on TakeTurn decides in each frame
 * who is seen. The showing itself is left to subclasses, as SetRenderActive is empty here.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Something small on a token that shows one of its player's buffs. Those of a group take turns in being seen.</summary>
public class PossessBehaviorBase : ZarnGameObject
{
    private static readonly Quaternion Turned = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI);

    public int groupID;
    public int totalLayerObject;
    public int minLayer;
    public int myIndex;
    public List<int>? layerCountList;
    public Animator? animator;
    public SpriteRenderer? countNumberSprite;
    protected int countNumber;
    public SortingLayerNames characterLayer;
    public int nowSortingOrder;
    public ParticleSystem[] all_particle = [];
    public Renderer[] all_meshRend = [];
    public SpriteRenderer[] all_spriteRend = [];

    /// <summary>They keep the layer that the template gave them.</summary>
    public List<ParticleSystem> ignore_particle = [];

    /// <summary>Where a finger finds it.</summary>
    public BoxCollider? info_collider;

    /// <summary>What is shown at present.</summary>
    public int CountNumber => countNumber;

    /// <summary>
    /// Starts the alternation if the list isn't empty. The list is kept by reference, and TakeTurn
    /// uses only its length, so a later change to it changes the rhythm too.
    /// </summary>
    public void SetMinLayerAndGroupMemberList(int minLayer, List<int> list)
    {
        this.minLayer = minLayer;
        layerCountList = list;
    }

    /// <summary>Sets its index in a group that is being numbered; it doesn't alternate with the others until that is done.</summary>
    public void SetMyIndex(int index)
    {
        myIndex = index;
        layerCountList = null;
    }

    /// <summary>The player of the token that it hangs on.</summary>
    public PlayerBase? GetOwnerPlayer() => GetComponentInParent<BattleCharacter>() is { } token ? token.playerBaseData : null;

    public virtual void SetRenderActive(bool show) { }

    public virtual void SetSortingLayer(int startLayerOrder) { }

    public virtual void RemoveGameObj(Action? finishCallback)
    {
        Destroy(Object);
        finishCallback?.Invoke();
    }

    /// <summary>
    /// The callback runs at once and doesn't wait for the animation.
    /// </summary>
    public virtual void Active(Action? finishCallback)
    {
        if (animator != null) animator.SetTrigger("Active");
        finishCallback?.Invoke();
    }

    public virtual void SetCountNumSprite(int num, bool isInfinite)
    {
        countNumber = num;
        // An endless buff shows no number, yet CountNumber still returns the one that was passed.
        if (countNumberSprite != null) countNumberSprite.Sprite = isInfinite ? null : StaticDataGetter.LoadNumber_Green(num);
    }

    /// <summary>Numbers stay readable on a mirrored token.</summary>
    public virtual void SetCountNumberDirection(bool isFlip)
    {
        if (countNumberSprite != null) SetReadable(countNumberSprite.Transform, isFlip);
    }

    public override void SetLayer(int x, int y, int sortingOrder) => Put(SortingLayerExtension.LayerOfCell(x, y), sortingOrder);

    protected override void OnCreated()
    {
        // An animator that is already assigned is kept; the same goes for the collider below.
        if (animator == null) animator = GetComponent<Animator>();
        // Inactive children are included, since they may be shown later and need the right layer
        // by then. Children added after this point aren't in the arrays, and Put doesn't reach
        // them.
        all_particle = [.. Object.GetComponentsInChildren<ParticleSystem>(includeInactive: true)];
        all_spriteRend = [.. Object.GetComponentsInChildren<SpriteRenderer>(includeInactive: true)];
        // Particle systems and sprites are renderers too, so they are left out here to keep the
        // three arrays apart.
        all_meshRend =
            [.. Object.GetComponentsInChildren<Renderer>(includeInactive: true).Where(static renderer => renderer is not (ParticleSystem or SpriteRenderer))];
        Object.SetLayerRecursively_Morvia((int)LayerIndex.BattleOthers);
        if (info_collider == null) info_collider = Object.GetComponent<BoxCollider>();
        // Without a collider of its own, the figure gets a box of fixed place and size, so that it
        // can still be touched.
        if (info_collider == null) info_collider = (BoxCollider)Object.AddComponent(new BoxCollider { Center = new(4, 3.66f, 0), Size = new(3, 3, .25f) });
    }

    /// <summary>
    /// A subclass that replaces this has to call TakeTurn itself to go on alternating.
    /// </summary>
    protected override void OnFrame() => TakeTurn();

    /// <summary>One second for each of the group.</summary>
    protected void TakeTurn()
    {
        // All members read the same clock, so they agree without knowing each other. At 7.4
        // seconds in a group of 3, 7 % 3 = 1 shows index 1 and hides the others. Indices therefore
        // have to be distinct and run from 0 to the count less 1.
        if (layerCountList is { Count: > 0 } group) SetRenderActive((int)Object.World.Clock.FixedTime % group.Count == myIndex);
    }

    protected void Put(SortingLayerNames layer, int order)
    {
        characterLayer = layer;
        nowSortingOrder = order;
        var name = $"{layer}";
        foreach (var renderer in all_particle.Except(ignore_particle).Concat(all_meshRend).Concat(all_spriteRend)) Put(renderer, name, order);
    }

    /// <summary>
    /// The rotation is set outright, not added, so repeated calls don't add up.
    /// </summary>
    protected static void SetReadable(Transform place, bool isFlip) => place.LocalRotation = isFlip ? Turned : Quaternion.Identity;

    protected static void SetOrder(Renderer? renderer, int order)
    {
        if (renderer != null) renderer.Order = order;
    }

    /// <summary>
    /// Switches the part's whole object, so whatever hangs below it disappears as well.
    /// </summary>
    protected static void SetShown(Component? part, bool show)
    {
        if (part != null) part.Object.Active = show;
    }

    private static void Put(Renderer renderer, string layer, int order)
    {
        // The arrays date from OnCreated; an entry that is null by now is passed over, and the
        // rest still get their layer.
        if (renderer == null) return;
        renderer.SortingLayer = layer;
        renderer.Order = order;
    }
}
