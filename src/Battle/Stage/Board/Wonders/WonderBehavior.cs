/*
 * Shows a wonder's building with its owner, type and level marks, and handles its highlights,
 * layers and firing. SetData stores the record and calls refresh, which updates the owner mark,
 * then the building, then the level. SetWonderType remembers what it last built and replaces the
 * building when type, level or owner differs. OwnerSide decides the colours of both mark and
 * building, and subclasses override it for other kinds of battle. While wonderImg is null, calls
 * meant for the building do nothing, except that FireWonder still reports back.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>A wonder beside the track, or the place where one can be built.</summary>
public class WonderBehavior : SundryBehaviorBase
{
    /// <summary>
    /// Remembered while no building stands, so that the same type is built again after a removal.
    /// </summary>
    private const EWonderType None = (EWonderType)(-1);
    private const int Behind = 500;

    private EWonderType rememberWonderType = None;
    private int rememberWonderLv = -1;
    private int rememberOwner = -1;

    public WonderSundry? wonder { get; private set; }

    /// <summary>Blinks when a card can go there.</summary>
    public Renderer? baseRenderer;
    [Part] public Renderer ownerRender = null!;
    [Part] public Renderer typeRender = null!;
    [Part] public Renderer levelRender = null!;
    public Renderer? levelStarRender;

    /// <summary>The building; <c>null</c> while nothing is built.</summary>
    public WonderSpriteBehavior? wonderImg { get; private set; }
    public SceneObject? objSelectMark;

    /// <summary>The building as it stands there, in its owner's colours; <c>null</c> while nothing is built.</summary>
    public Sprite? Picture => wonderImg != null && wonderImg.GetComponentInChildren<SidePicture>() is { } building
        && building.GetComponent<SpriteRenderer>() is { } shown ? shown.Sprite : null;

    public override void SetData(SundryObjectBase? sundry)
    {
        base.SetData(sundry);
        // Null passes the cast, but any other kind of sundry throws.
        wonder = (WonderSundry?)sundry;
        refresh();
        // Has to follow refresh, because it also sets the object layer of the building that
        // refresh may just have made.
        SetLayer();
        SetSelectFrame(false);
    }

    public void refresh()
    {
        // A wonder of level 0 is passed on as unowned, -1.
        SetOwner(wonder is { level: not 0 } ? wonder.ownRace : -1);
        SetWonderType(wonder?.wonderType ?? EWonderType.Empty);
        SetWonderLevel(wonder?.level ?? 0);
    }

    public void SetLayer()
    {
        foreach (var mark in new[] { ownerRender, typeRender, levelRender }) mark.SortingLayer = $"{SortingLayerNames.MiddleEffect}";
        typeRender.Object.ObjectLayer = levelRender.Object.ObjectLayer = (int)LayerIndex.PostProcessing;
        if (wonderImg != null) wonderImg.Object.SetLayerRecursively_Morvia((int)LayerIndex.PostProcessing);
    }

    public void SetWonderType(EWonderType type)
    {
        // Covers both an empty place and a missing record; forgetting the type below lets a later
        // wonder build afresh.
        if (type == EWonderType.Empty || wonder == null)
        {
            typeRender.Object.Active = false;
            RemoveBuilding();
            rememberWonderType = None;
            rememberWonderLv = wonder?.level ?? 0;
        }
        else if ((type, wonder.level, wonder.ownRace) != (rememberWonderType, rememberWonderLv, rememberOwner))
        {
            // Remembered before loading, so a missing prefab is not tried again on each refresh
            // with the same values. Going from level 1 to 2 differs and does load again.
            rememberWonderType = type;
            rememberWonderLv = wonder.level;
            rememberOwner = wonder.ownRace;
            // The old building goes first, so a failed load leaves an empty place and not an
            // outdated wonder.
            RemoveBuilding();
            ShowBuilding(wonder.GetWonderSpritePrefabName());
        }
    }

    public void SetWonderLevel(int level)
    {
        // The level is part of the texture name: 2 loads "W_Level2".
        if (level == 0) levelRender.Object.Active = false;
        else levelRender.OwnMaterial.MainTexture = StaticDataGetter.LoadWonderTexture($"W_Level{level}");
    }

    /// <summary>The mark follows the wonder itself, whatever the index.</summary>
    public virtual void SetOwner(int owner)
    {
        // No owner gives "W_OwnerX"; a null side, as for a third team in a duel, leaves the
        // present texture.
        if (OwnerSide is { } side) ownerRender.OwnMaterial.MainTexture = StaticDataGetter.LoadWonderTexture($"W_Owner{side}");
    }

    public virtual void SetSelectFrame(bool isSelect)
    {
        if (objSelectMark != null) objSelectMark.Active = isSelect;
    }

    public void SetNotBlink() => Blink(SKColors.White, 0, 0);

    /// <summary>In reach of a card.</summary>
    public void SetBlink_01() => Blink(BattleDisplayUtilities.BATTLESLOT_DISTANCE, .2f, 3);

    /// <summary>Hit by a card.</summary>
    public void SetBlink_02() => Blink(BattleDisplayUtilities.BATTLESLOT_AREA, .2f, 3);

    public void SetWonderImgLayerToBack()
    {
        // Uses a fixed order on the ActivePlayer layer; it stays until
        // RecoverWonderImgLayerToMiddle works the order out again from x and z.
        if (wonderImg != null && wonderImg.layerManager != null) wonderImg.layerManager.RefreshLayer(SortingLayerNames.ActivePlayer, Behind);
    }

    public void RecoverWonderImgLayerToMiddle()
    {
        if (wonderImg != null && wonderImg.layerManager != null && data != null) wonderImg.layerManager.SetWonderLayer(data.x, data.z);
    }

    public void HideWonder()
    {
        if (wonderImg != null) wonderImg.Hide();
    }

    public void ShowWonder()
    {
        if (wonderImg == null) return;
        wonderImg.Show();
        // The layer is restored too, in case the building was sent to the back while hidden.
        RecoverWonderImgLayerToMiddle();
    }

    public void FireWonder(Action? finishCallback)
    {
        // The building takes over the callback; with no building it is invoked at once, so a
        // caller waiting for the end is not left hanging.
        if (wonderImg != null) wonderImg.FireWonder(finishCallback);
        else finishCallback?.Invoke();
    }

    /// <summary>The sprite name suffix for the owner's colour; <c>null</c> keeps the current sprites.</summary>
    protected virtual string? OwnerSide =>
        ClientBattleControllerBase.Instance is { } controller && HasOwner(out var race) ? WonderSides.InDuel(controller, race) : "X";

    protected bool HasOwner(out int race)
    {
        // The race is set even when the result is false: -1 without a wonder, or the recorded
        // owner of an empty one.
        race = wonder?.ownRace ?? -1;
        // A race other than -1 proves that wonder is not null, which is why the null check can be
        // suppressed.
        return race != -1 && wonder!.wonderType != EWonderType.Empty;
    }

    private void RemoveBuilding()
    {
        if (wonderImg != null) Destroy(wonderImg.Object);
        // Cleared at once, since the other methods test this field to learn whether a building
        // stands.
        wonderImg = null;
    }

    private void ShowBuilding(string template)
    {
        // A missing prefab is logged and the place stays empty; other faults go on to the caller.
        try
        {
            var building = SceneObject.Instantiate(StaticDataGetter.LoadBattleSundry(template), Transform);
            wonderImg = building.GetComponent<WonderSpriteBehavior>();
            // The building stays up with the sprites of its prefab when there is no side to colour
            // it for.
            if (OwnerSide is not { } side) return;
            // Inactive children are included, so parts shown later already have the owner's
            // colours.
            foreach (var picture in building.GetComponentsInChildren<SidePicture>(includeInactive: true)) picture.Show(side);
        }
        catch (PrefabNotFoundException fault)
        {
            Log.Warning(fault.Message);
        }
    }

    private void Blink(SKColor color, float strength, float speed)
    {
        List<Renderer> parts = baseRenderer == null ? [] : [baseRenderer];
        // Each active SidePicture found here needs a SpriteRenderer on the same object, as the
        // lookup takes it for granted. Pictures that are inactive at this moment keep their former
        // tint.
        if (wonderImg != null)
            parts.AddRange(wonderImg.Object.GetComponentsInChildren<SidePicture>().Select(static picture => picture.GetComponent<SpriteRenderer>()!));
        foreach (var material in parts.Select(static part => part.OwnMaterial))
        {
            material.SetFloat("_BlinkSpeed", speed);
            material.SetFloat("_BaseStrength", strength);
            // Base and blink strength share one value, so SetNotBlink clears both with a single 0.
            material.SetFloat("_BlinkStrength", strength);
            material.SetColor("_Color", color);
        }
    }
}
