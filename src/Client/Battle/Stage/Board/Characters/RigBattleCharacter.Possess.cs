/*
 * Keeps what a token carries (gods, chests, bombs, a vehicle, the dice step) in line with the
 * buffs, direction and sorting order of its player. PossessBuffs holds the carried things by buff
 * id, and Show decides by the kind of buff what to ask DisplayerHandler for. Numbers and order are
 * often set in a callback, which looks the thing up again and stops if it has gone. Counts are
 * turned with the figure through IsFlipped, so the billboard has to be turned before they are.
 */
using Engine;

namespace ZarnGame;

// What the token carries turns and is drawn with it.
public partial class RigBattleCharacter
{
    /// <summary>The figure isn't turned: it is mirrored, and shows its back when it walks away from the camera.</summary>
    public override void SetRotation(EDirection direction)
    {
        // Comes first because the lines below read IsFlipped, which Turn changes.
        if (rigBillboard != null) Turn(rigBillboard, direction);
        foreach (var thing in PossessBuffs.Values) thing.SetCountNumberDirection(IsFlipped);
        if (diceStep != null) diceStep.SetTurnNumberDirection(IsFlipped);
        SetArrowRotation(direction);
        if (currentVehicle != null) currentVehicle.PlayMovingAnim(direction);
    }

    /// <summary>
    /// Numbers the gods from 0, then tells each how many there are. The total is known only after
    /// the first pass: two gods get orders 0 and 1, and then both are told 2.
    /// </summary>
    public override void SetPossessGodOrder()
    {
        var count = 0;
        foreach (var god in PossessBuffs.Values.OfType<PossessGodBase>())
        {
            god.SetOrder(count++, sortingOrder);
            // Without a slot the gods are still numbered, but their layer is left as it was.
            if (Slot is { } slot) god.SetLayer(slot.x, slot.y, sortingOrder + AboveToken);
        }
        foreach (var god in PossessBuffs.Values.OfType<PossessGodBase>()) god.SetGodNum(count);
    }

    public override void RefreshEffectLayer()
    {
        foreach (var effect in list_attachEffect) effect.RefreshLayer(characterLayer, sortingOrder + AboveToken);
        if (Slot is { } slot)
        {
            // Puts all carried things at the token's own order first; SetPossessGodOrder must
            // follow, as it raises the gods by AboveToken again.
            foreach (var thing in PossessBuffs.Values) thing.SetLayer(slot.x, slot.y, sortingOrder);
            SetPossessGodOrder();
        }
        SetPossessBuffOrder(GameDefinitions.Instance.BATTLE_BUFF_GROUP_ID_GOD, sortingOrder);
        if (diceStep != null && Slot is { } place) diceStep.SetLayer(place.x, place.y, sortingOrder);
    }

    /// <summary>Shows the buffs that the player has when the token is first seen.</summary>
    public override void RefreshPossessObject()
    {
        // Goes through a copy, so the dictionary may change while the buffs are being shown.
        foreach (var (id, buff) in playerBaseData.buffCarrier.buffDictionary.ToArray()) Show(id, buff);
        // The queue must not be empty, because OnDiceStepShown reads its first value.
        if (playerBaseData.diceBuffQueue.Count > 0 && GameDefinitions.Instance.SHOW_POSSESS_DICESTEP) ShowDiceStep();
    }

    /// <summary>
    /// A token without a billboard counts as not mirrored.
    /// </summary>
    private bool IsFlipped => rigBillboard != null && rigBillboard.isFlip;

    private void Turn(RigBillboard billboard, EDirection direction)
    {
        // Directions not named here keep the present flip.
        billboard.isFlip = direction switch
        {
            EDirection.Middle or EDirection.Right or EDirection.Up => true,
            EDirection.Down or EDirection.Left => false,
            _ => billboard.isFlip,
        };
        // Mirror mode turns the result round: Right gives true above and ends as false.
        if (NeedReverseInMirrorMode && ClientBattleControllerBase.Instance is { IS_MIRROR_MODE: true }) billboard.isFlip = !billboard.isFlip;
        // The back depends on the direction alone and not on the flip: Up is mirrored and Left is
        // not, yet both show the back. The empty name is used for the other directions.
        if (meshRenderer is SkeletonRenderer figure) figure.Skin = direction is EDirection.Up or EDirection.Left ? FigureSkeletons.Back : "";
    }

    /// <summary>
    /// The first matching case wins, so a god buff that isn't a SpiritCard falls through to the
    /// later ones, and a step buff is taken before its BuffType is looked at. Corvin, Freeze and
    /// chests are shown even when ShowsBuffs is off; a buff that fits no case shows nothing.
    /// </summary>
    private void Show(int id, AbilityBuffBase buff)
    {
        var display = DisplayerHandler.Instance;
        switch (buff)
        {
            case GodBuffBase god when buff.BuffType == EBuffType.SpiritCard:
                if (ShowsBuffs) display.ShowPossessGod($"PossessGod{god.godKey}", this, id, null, () => OnGodShown(id, buff));
                break;
            case StepAbilityBuffBase steps:
                if (ShowsBuffs) ShowOverHead(id, buff, steps.stepCount);
                break;
            case { BuffType: EBuffType.TimeBomb or EBuffType.FatigueBomb }:
                if (ShowsBuffs) ShowOverHead(id, buff, 0);
                break;
            case { BuffType: EBuffType.Corvin }:
                // Takes away what stood under this id, so that the new object doesn't leave an old
                // one behind.
                RemovePossess(id);
                display.ShowPossessNoAnimObj($"{EBuffType.Corvin}", this, id, null, null);
                break;
            case { BuffType: EBuffType.Freeze }:
                display.SetSpecialEffect(this, ESpecialEffect.Freeze, true);
                SetAnimFreeze();
                break;
            case VehicleBuff:
                if (ShowsBuffs) ShowVehicle(id, buff);
                break;
            case AbstractChestBuff chest:
                display.ShowPossessGod("PossessChest", this, id, null, () => OnChestShown(id, buff));
                // Tells the chest which side it is on, where true means the right.
                if (PossessBuffs.GetValueOrDefault(id) is PossessChest shown) shown.SetRightOrLeftAndCharacter(chest.mapSlotChestType == MapSlotChestType.ChestRight, this);
                break;
        }
    }

    private static bool ShowsBuffs => GameDefinitions.Instance.SHOW_POSSESS_BUFF;

    /// <summary>
    /// Replaces the thing shown under this id and sets its count once the new one is there. Step
    /// buffs pass their step count, bombs pass 0.
    /// </summary>
    private void ShowOverHead(int id, AbilityBuffBase buff, int count)
    {
        RemovePossess(id);
        DisplayerHandler.Instance.ShowPossessNoAnimObj($"{buff.BuffType}", this, id, null, () =>
        {
            // Looked up again because the thing may have been removed before the callback came.
            if (!PossessBuffs.TryGetValue(id, out var shown)) return;
            shown.SetCountNumberDirection(IsFlipped);
            shown.SetCountNumSprite(count, false);
        });
    }

    private void RemovePossess(int id)
    {
        // Leaves the dictionary before its object is removed, so later lookups no longer find it.
        // An unknown id does nothing.
        if (PossessBuffs.Remove(id, out var old)) old.RemoveGameObj(null);
    }

    private void ShowVehicle(int id, AbilityBuffBase buff)
    {
        DisplayerHandler.Instance.ShowPossessVehicle($"PossessVehicle{buff.BuffType}", this, id);
        // Without a vehicle the figure must stay visible, so nothing is hidden.
        if (currentVehicle == null) return;
        SetVehicleSortingLayer();
        HideOrShowCharacterRig(false);
        currentVehicle.Active(() =>
        {
            // The direction is read when the callback runs, so a turn made in the meantime counts.
            currentVehicle.PlayMovingAnim(playerBaseData.currentDirection);
            ActivateRoleTokenAccessory(true);
        });
    }

    private void OnGodShown(int id, AbilityBuffBase buff)
    {
        if (!PossessBuffs.TryGetValue(id, out var god)) return;
        ShowRounds(god, buff);
        // One more god changes the total, so all of them are numbered anew.
        SetPossessGodOrder();
        SetPossessBuffOrder(GameDefinitions.Instance.BATTLE_BUFF_GROUP_ID_GOD, sortingOrder);
    }

    private void OnChestShown(int id, AbilityBuffBase buff)
    {
        if (!PossessBuffs.TryGetValue(id, out var chest)) return;
        ShowRounds(chest, buff);
        chest.SetOwnerPlayer(playerBaseData.playerIndex);
        SetPossessGodOrder();
        // Unlike a god, a chest gives the group the fixed order of an active player instead of the
        // token's own.
        SetPossessBuffOrder(GameDefinitions.Instance.BATTLE_BUFF_GROUP_ID_GOD, SortingLayerExtension.SORTINGORDER_PLAYER_ACTIVE);
    }

    private void ShowRounds(PossessBehaviorBase shown, AbilityBuffBase buff)
    {
        shown.SetCountNumberDirection(IsFlipped);
        // The second argument is true for a buff that lasts without end; otherwise its RoundCount
        // is the number to show.
        shown.SetCountNumSprite(buff.RoundCount, buff.buffSustainRule == EBuffSustainRule.Infinity);
    }

    /// <summary>
    /// An existing dice step is only refreshed; otherwise one is requested under id 0 and filled in
    /// by the same method once it is there.
    /// </summary>
    private void ShowDiceStep()
    {
        if (diceStep != null) OnDiceStepShown();
        else DisplayerHandler.Instance.ShowPossessNoAnimObj("DiceStep", this, 0, null, OnDiceStepShown);
    }

    private void OnDiceStepShown()
    {
        if (diceStep == null) return;
        var values = playerBaseData.diceBuffQueue.Select(static buff => buff.diceValue).ToList();
        diceStep.SetTurnNumberDirection(IsFlipped);
        // Shows the first value in the queue as the number, while the turn count is worked out
        // from the whole list.
        diceStep.SetCountNumSprite(values[0], false);
        diceStep.SetTurnCountSprite(PossessDiceStep.CountEqual(values));
    }
}
