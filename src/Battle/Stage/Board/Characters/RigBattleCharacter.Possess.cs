/*
 * Attaches views of the player's buffs, vehicle and dice step to the token and keeps them facing
 * and layered with the figure. RefreshPossessObject passes the buffs, except freezes, to ShowBuff,
 * which requests a view from DisplayerHandler. For most kinds OnArrived then finds that view in
 * PossessBuffs by the buff's id, and SetUp gives it direction, count and order. SetRotation and
 * RefreshEffectLayer later update whatever is attached.
 */
using Engine;

namespace ZarnGame.Battle;

// What the token carries turns and is drawn with it.
public partial class RigBattleCharacter
{
    /// <summary>The figure isn't turned: it is mirrored, and shows its back when it walks away from the camera.</summary>
    public override void SetRotation(EDirection direction)
    {
        // Goes first because it sets isFlip, which IsFlipped then hands to the counts, dice step
        // and health bar.
        if (rigBillboard != null) Turn(rigBillboard, direction);
        foreach (var thing in PossessBuffs.Values) thing.SetCountNumberDirection(IsFlipped);
        if (diceStep != null) diceStep.SetTurnNumberDirection(IsFlipped);
        if (hpBar != null) hpBar.SetSelfDirection(IsFlipped);
        SetArrowRotation(direction);
        if (currentVehicle != null) currentVehicle.PlayMovingAnim(direction);
    }

    /// <summary>
    /// Without a slot the gods still get their order, but their layer stays as it was.
    /// </summary>
    public override void SetPossessGodOrder()
    {
        var count = 0;
        foreach (var god in PossessBuffs.Values.OfType<PossessGodBase>())
        {
            god.SetOrder(count++, sortingOrder);
            if (Slot is { } slot) god.SetLayer(slot.x, slot.y, sortingOrder + AboveToken);
        }
        // The total is known only after the first pass: three gods get orders 0, 1 and 2, then
        // each is told 3.
        foreach (var god in PossessBuffs.Values.OfType<PossessGodBase>()) god.SetGodNum(count);
    }

    public override void RefreshEffectLayer()
    {
        foreach (var effect in list_attachEffect) effect.RefreshLayer(characterLayer, sortingOrder + AboveToken);
        if (Slot is { } slot)
        {
            // This puts gods at plain sortingOrder too, so SetPossessGodOrder has to follow to set
            // them to sortingOrder + AboveToken.
            foreach (var thing in PossessBuffs.Values) thing.SetLayer(slot.x, slot.y, sortingOrder);
            SetPossessGodOrder();
        }
        SetPossessBuffOrder(GameDefinitions.Instance.BATTLE_BUFF_GROUP_ID_GOD, sortingOrder);
        if (diceStep != null && Slot is { } place) diceStep.SetLayer(place.x, place.y, sortingOrder);
    }

    /// <summary>Shows the buffs that the player has when the token is first seen.</summary>
    public override void RefreshPossessObject()
    {
        // Loops over a copy, so a change to the dictionary while views are being shown can't break
        // the enumeration.
        foreach (var (id, buff) in playerBaseData.buffCarrier.buffDictionary.ToArray())
        {
            if (buff.BuffType == EBuffType.Freeze)
            {
                DisplayerHandler.Instance.SetSpecialEffect(this, ESpecialEffect.Freeze, true);
                SetAnimFreeze();
            }
            else ShowBuff(id, buff, null);
        }
        // Covers sleepwalking, for which the loop itself triggers no pose.
        TakeHeldPose();
        if (playerBaseData.diceBuffQueue.Count > 0 && GameDefinitions.Instance.SHOW_POSSESS_DICESTEP) ShowDiceStep();
    }

    public override void ShowBuff(int id, AbilityBuffBase buff, Action? onShown)
    {
        var display = DisplayerHandler.Instance;
        var isOptionalShown = GameDefinitions.Instance.SHOW_POSSESS_BUFF;
        // The first matching case wins. With SHOW_POSSESS_BUFF off, a god, step buff or vehicle
        // that fits no later case reaches default, which calls onShown at once; Corvin and chests
        // don't depend on the setting.
        switch (buff)
        {
            case GodBuffBase god when isOptionalShown && buff.BuffType == EBuffType.SpiritCard:
                RemovePossess(id);
                display.ShowPossessGod($"PossessGod{god.godKey}", this, id, null, OnArrived);
                break;
            case StepAbilityBuffBase or AutoPassBuffBase or { BuffType: EBuffType.FatigueBomb } when isOptionalShown:
                RemovePossess(id);
                display.ShowPossessNoAnimObj($"{buff.BuffType}", this, id, null, OnArrived);
                break;
            case { BuffType: EBuffType.Corvin }:
                RemovePossess(id);
                // Passes onShown directly, so SetUp is skipped and this view gets no count or
                // order here.
                display.ShowPossessNoAnimObj($"{EBuffType.Corvin}", this, id, null, onShown);
                break;
            case VehicleBuff when isOptionalShown:
                ShowVehicle(id, buff, onShown);
                break;
            case AbstractChestBuff chest:
                RemovePossess(id);
                display.ShowPossessGod("PossessChest", this, id, null, OnArrived);
                // Takes effect only if the view is already in PossessBuffs when ShowPossessGod
                // returns.
                if (PossessBuffs.GetValueOrDefault(id) is PossessChest shown)
                    shown.SetRightOrLeftAndCharacter(chest.mapSlotChestType == MapSlotChestType.ChestRight, this);
                break;
            default:
                onShown?.Invoke();
                break;
        }

        // If the view is gone by now, setup is skipped but onShown still runs, so the caller can
        // go on.
        void OnArrived()
        {
            if (PossessBuffs.TryGetValue(id, out var thing)) SetUp(thing, buff);
            onShown?.Invoke();
        }
    }

    private bool IsFlipped => rigBillboard != null && rigBillboard.isFlip;

    private void Turn(RigBillboard billboard, EDirection direction)
    {
        billboard.isFlip = direction switch
        {
            EDirection.Middle or EDirection.Right or EDirection.Up => true,
            EDirection.Down or EDirection.Left => false,
            _ => billboard.isFlip,
        };
        // Inverts the result for a reversed token: Right gives true, then false.
        if (IsReversed) billboard.isFlip = !billboard.isFlip;
        // The back depends on the direction alone, not on the mirroring.
        if (meshRenderer is SkeletonRenderer figure) figure.Skin = direction is EDirection.Up or EDirection.Left ? FigureSkeletons.Back : "";
    }

    private void SetUp(PossessBehaviorBase thing, AbilityBuffBase buff)
    {
        thing.SetCountNumberDirection(IsFlipped);
        ShowCount(thing, buff);
        SetPossessGodOrder();
        // A newcomer changes the group's numbering, so the whole group is ordered again.
        SetPossessBuffOrder(thing.groupID, sortingOrder);
    }

    private void ShowVehicle(int id, AbilityBuffBase buff, Action? onShown)
    {
        DisplayerHandler.Instance.ShowPossessVehicle($"PossessVehicle{buff.BuffType}", this, id);
        if (currentVehicle == null)
        {
            onShown?.Invoke();
            return;
        }
        SetVehicleSortingLayer();
        // Disables only the renderer. The accessory shown below is a child of the same object and
        // would be hidden with it if that were deactivated.
        HideOrShowCharacterRig(false);
        currentVehicle.Active(() =>
        {
            currentVehicle.PlayMovingAnim(playerBaseData.currentDirection);
            ActivateRoleTokenAccessory(true);
            onShown?.Invoke();
        });
    }

    private void ShowDiceStep()
    {
        // The dice step is held in its own field, not in PossessBuffs, so an existing one is only
        // refreshed.
        if (diceStep != null) OnDiceStepShown();
        else DisplayerHandler.Instance.ShowPossessNoAnimObj("DiceStep", this, 0, null, OnDiceStepShown);
    }

    private void OnDiceStepShown()
    {
        if (diceStep == null) return;
        diceStep.SetTurnNumberDirection(IsFlipped);
        diceStep.Refresh(playerBaseData);
    }
}
