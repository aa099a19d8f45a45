/*
 * Switches a player's token between its look in its own turn and its look while waiting, and keeps
 * its place in the drawing order in step with its cell. TurnStart and TurnEnd both go through
 * StandOnSlot, which picks layer and order, and then SetBrightness, which picks the object layer
 * and the grey scale. The fields characterLayer and sortingOrder hold the present place and are
 * handed on to the vehicle. Moving the token can renew the layer but leaves the order as it was.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>The visible token: bright during its player's turn, dimmed otherwise, and drawn in its cell's layer.</summary>
public partial class RigBattleCharacter : BattleCharacter
{
    private const int AboveToken = 5;
    private const string Outlined = "Outline";
    private const string Waiting = "Player";

    [Part] public RigBillboard? rigBillboard;
    public SortingLayerNames characterLayer;
    public int sortingOrder;
    private Renderer? mMeshRenderer;

    /// <summary>
    /// Looked up on first use and then kept. It stays null while there is no animator, and the turn
    /// methods then do nothing.
    /// </summary>
    public Renderer? meshRenderer
    {
        get
        {
            if (mMeshRenderer == null && animator != null) mMeshRenderer = animator.GetComponent<Renderer>();
            return mMeshRenderer;
        }
    }

    public override void TurnStart()
    {
        if (meshRenderer == null) return;
        StandOnSlot(SortingLayerExtension.SORTINGORDER_PLAYER_ACTIVE);
        SetPlayerRigBright();
        if (CharacterArrow != null) CharacterArrow.ShowTurn(true);
    }

    public override void TurnEnd()
    {
        if (meshRenderer == null) return;
        StandOnSlot(SortingLayerExtension.SORTINGORDER_PLAYER_INACTIVE);
        SetPlayerRigGrey();
        if (CharacterArrow != null) CharacterArrow.ShowTurn(false);
    }

    public override void FaceAudience()
    {
        SetRotation(IsFlipped != IsReversed ? EDirection.Right : EDirection.Down);
        SetPlayerRigBright();
        if (CharacterArrow != null) CharacterArrow.ShowTurn(false);
    }

    /// <summary>
    /// The vehicle gets the characterLayer field, not this parameter, so the field has to be set
    /// first, as StandOnSlot does.
    /// </summary>
    public void SetCharacterSortingLayer(SortingLayerNames layer, int inputSortingOrder)
    {
        sortingOrder = inputSortingOrder;
        if (meshRenderer != null)
        {
            meshRenderer.SortingLayer = $"{layer}";
            meshRenderer.Order = inputSortingOrder;
        }
        SetVehicleSortingLayer();
        RefreshEffectLayer();
    }

    public void SetPlayerRigBright() => SetBrightness(Outlined, 1);

    public void SetPlayerRigGrey() => SetBrightness(Waiting, .5f);

    public void SetPossessGodBrightness(float brightness)
    {
        MaterialProperties look = new();
        look.SetFloat("_GrayScale", brightness);
        foreach (var god in PossessBuffs.Values.OfType<PossessGodBase>()) god.SetMaterialProperty(look);
    }

    public void SetVehicleSortingLayer()
    {
        if (currentVehicle != null) currentVehicle.SetVehicleLayer(characterLayer, sortingOrder);
    }

    public override void SetToZarnGamePosition(int x, int y)
    {
        base.SetToZarnGamePosition(x, y);
        characterLayer = SortingLayerExtension.LayerOfCell(x, y);
        if (meshRenderer != null) meshRenderer.SortingLayer = $"{characterLayer}";
        SetVehicleSortingLayer();
        RefreshEffectLayer();
    }

    /// <summary>
    /// Calls the base move directly, because this class's own override would replace
    /// characterLayer.
    /// </summary>
    public void SetToZarnGamePosition_KeepLayer(int x, int y)
    {
        base.SetToZarnGamePosition(x, y);
        SetVehicleSortingLayer();
        RefreshEffectLayer();
    }

    private void StandOnSlot(int order)
    {
        characterLayer = Slot is { } slot ? SortingLayerExtension.LayerOfCell(slot.x, slot.y) : SortingLayerNames.BackObjectLayer;
        // The player index keeps tokens in the same state apart: player 2 is drawn at the base
        // order plus 2.
        SetCharacterSortingLayer(characterLayer, order + playerBaseData.playerIndex);
    }

    private void SetBrightness(string layer, float brightness)
    {
        if (meshRenderer == null) return;
        // OutlineDrawing's camera takes only the layer "Outline", so this number also decides
        // whether the token is outlined.
        meshRenderer.Object.ObjectLayer = LayerNames.Objects.NumberOf(layer);
        // A new set drops all earlier overrides, leaving the grey scale alone.
        meshRenderer.Overrides = new();
        meshRenderer.Overrides.SetFloat("_GrayScale", brightness);
        SetPossessGodBrightness(brightness);
        DisplayerHandler.Instance.SetPlayerIconCamera(playerBaseData.playerIndex, layer);
    }
}
