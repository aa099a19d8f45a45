/*
 * Draws one board cell from its MapGridSlot: face texture, highlight tint, selection frame, step
 * number and step animations. SetData stores the slot, picks the texture through EffectToShow and
 * SlotFaces, then records the coordinates. The tints and the step number are laid over that face
 * and do not alter the slot data. The optional parts may be null, in which case the calls that use
 * them do nothing.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>One slot of the board: a tile that tells what the slot does.</summary>
public class MapSlotBehavior : ZarnGameObject
{
    private static readonly Vector3 STEP_NUMBER_POSITION = new(6, 5, -6);
    private static readonly Vector3 STEP_NUMBER_ROTATION = new(0, 315, 0);
    private static readonly Vector3 STEP_NUMBER_SIZE = new(3, 3, 3);
    /// <summary>
    /// One below the order of inactive players, so that step numbers do not cover tokens on the
    /// same sorting layer.
    /// </summary>
    private static readonly int UnderTokens = SortingLayerExtension.SORTINGORDER_PLAYER_INACTIVE - 1;

    public SceneObject? objSelectMark;
    private MapGridSlot? mSlotData;
    public Renderer? rendererSlotFace;
    public Animator? animator;
    public int x;
    public int y;
    private SpriteRenderer? stepNumber;

    public MapGridSlot? SlotData => mSlotData;

    /// <summary>A tile has no front.</summary>
    public override bool NeedReverseInMirrorMode => false;

    protected override void OnStarted() => SetSelectFrame(false);

    public virtual void SetData(MapGridSlot slotData, WonderSundry? wonder, bool ShowPreEffect)
    {
        // Stored first because SetTexture reads the effect from this field; the other way round
        // would draw the previous slot.
        mSlotData = slotData;
        SetTexture(ShowPreEffect, wonder);
        SetZarnCoordinate(slotData.x, slotData.y);
    }

    /// <summary>For boards that reveal their slots later.</summary>
    public void SetDataAndSetEmptyTexture(MapGridSlot slotData, WonderSundry? wonder, bool ShowPreEffect)
    {
        // The real slot is kept although the face looks empty, so a later SetTexture can reveal
        // it.
        mSlotData = slotData;
        SetEmptyTexture();
        SetZarnCoordinate(slotData.x, slotData.y);
    }

    /// <summary>Shows a cell without a slot, as the map editor has them.</summary>
    public void ClearData()
    {
        mSlotData = null;
        SetTexture(ShowPreEffect: false, null);
    }

    public void SetZarnCoordinate(int x, int y)
    {
        this.x = x;
        this.y = y;
        Object.Name = $"MapSlot_{x}_{y}";
    }

    public void SetEmptyTexture() => ShowFace(GameDefinitions.Instance.EMPTY_SLOT_TEXTURE);

    /// <summary>
    /// A cell without slot data has no effect and gets the "Empty" texture.
    /// </summary>
    public virtual void SetTexture(bool ShowPreEffect, WonderSundry? wonder) =>
        ShowFace(EffectToShow(ShowPreEffect) is { } effect ? SlotFaces.TextureOf(effect, wonder, ShowPreEffect) : "Empty");

    public void animation_PlayerStepOn() => Play("StepOn");

    public void Animation_PlayerStay() => Play("Stay");

    /// <summary>
    /// Undoes either highlight by setting white at strength 0.
    /// </summary>
    public void SetNotBlink() => Tint(Palette.White, 0);

    /// <summary>In reach of a card.</summary>
    public void SetBlink_01() => Tint(BattleDisplayUtilities.BATTLESLOT_DISTANCE, .5f);

    /// <summary>Hit by a card.</summary>
    public void SetBlink_02() => Tint(BattleDisplayUtilities.BATTLESLOT_AREA, .5f);

    /// <summary>Shows how many steps away the slot is; nothing unless it is from 1 to 12.</summary>
    public void CreateStepNumber(int step)
    {
        // Removing the old number first keeps one per slot, and makes an out-of-range step such as
        // 0 or 13 a way to clear it.
        DestoryStepNumber();
        if (step is < 1 or > 12) return;
        var place = new SceneObject($"Step_{step}", Transform).Transform;
        place.LocalPosition = STEP_NUMBER_POSITION;
        place.LocalEulerAngles = STEP_NUMBER_ROTATION;
        place.LocalScale = STEP_NUMBER_SIZE;
        stepNumber = place.Object.AddComponent<SpriteRenderer>();
        stepNumber.Sprite = StaticDataGetter.LoadStepNumber(step);
        // The layer comes from x and y, so the coordinates must be set before this call; a later
        // change of them does not move the number.
        stepNumber.SortingLayer = $"{SortingLayerExtension.LayerOfCell(x, y)}";
        stepNumber.Order = UnderTokens;
    }

    public void DestoryStepNumber()
    {
        if (stepNumber != null) Destroy(stepNumber.Object);
        // Cleared so that a second call does not destroy the same object again.
        stepNumber = null;
    }

    public virtual void SetSelectFrame(bool isSelect)
    {
        if (objSelectMark != null) objSelectMark.Active = isSelect;
    }

    /// <summary>A slot that does nothing has an effect that says so.</summary>
    protected MapSlotEffectBase? EffectToShow(bool showPreEffect)
    {
        if (mSlotData == null) return null;
        // Writes the filler effect into the slot data itself, so other holders of this slot see it
        // too.
        mSlotData.slotEffect ??= new MapSlotEffect_None();
        // The field holds the effect as drawn on the board, the property the one to show once the
        // draw is left out.
        return showPreEffect ? mSlotData.slotEffect : mSlotData.SlotEffect;
    }

    private void ShowFace(string texture)
    {
        // Goes through the renderer's own material, as Tint does, so that one tile's look stays
        // its own.
        if (rendererSlotFace != null) rendererSlotFace.OwnMaterial.MainTexture = StaticDataGetter.LoadSlotTexture(texture);
    }

    private void Tint(SkiaSharp.SKColor color, float strength)
    {
        if (rendererSlotFace == null) return;
        var material = rendererSlotFace.OwnMaterial;
        // Speed and blink strength are set to 0, so the highlight is steady despite the callers'
        // names; strength and colour are what differ.
        material.SetFloat("_BlinkSpeed", 0);
        material.SetFloat("_BaseStrength", strength);
        material.SetFloat("_BlinkStrength", 0);
        material.SetColor("_Color", color);
    }

    private void Play(string trigger)
    {
        if (animator != null) animator.SetTrigger(trigger);
    }
}
