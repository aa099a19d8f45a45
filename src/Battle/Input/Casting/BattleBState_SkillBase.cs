using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>A step of a casting.</summary>
public abstract partial class BattleBState_SkillBase : BattleBStateBase
{
    private bool hasMissed;

    /// <summary>The card on the bar of this step, with what the player is asked to do.</summary>
    protected AimedCardView? cardView;

    /// <summary>The card shows its general mark during this step.</summary>
    protected virtual bool cardGeneralSelect => false;

    protected AbstractZarnCardBase Card => bottomArea.currentCard!;

    protected UsingCardInput CardInput => bottomArea.usingCardInput!;

    protected BattleController Battle => Panel.Executor.controller;

    protected bool AimsAtWonders => Card.GetDistance().rule == EDistanceRule.Wonders;

    /// <summary>Tells the player what to click for this card.</summary>
    protected virtual string WantedTarget
    {
        get
        {
            var target = Card.GetTargetType();
            var isAnywhere = target is EBattleTargetType.AnySpace or EBattleTargetType.EmptySpace && Card.GetDistance().rule == EDistanceRule.FullMap;
            return Want(isAnywhere ? "Anywhere" : $"{target}");
        }
    }

    /// <summary>The player confirms each choice with a button.</summary>
    protected static bool GetTwoStepMode() => BattleController.simplifiedMode == EBattelControlSimplifiedMode.Normal;

    /// <summary>Lessons don't let the player go back.</summary>
    protected static bool IsTutorialNow => ClientDataController.Instance.clientLocalData.IsTutorialNow;

    public override void OnStart()
    {
        hasMissed = false;
        if (Panel.currentUsingCard is { } widget) widget.SetGeneralSelection(cardGeneralSelect);
        bottomArea.diceArea.SetDiceArea_CardUsing();
        Panel.RemoveAllSlotEffects();
        CloseControlBar();
        bottomArea.question.Close();
        StopBlackBack();
        bottomArea.activeSkill.SetSkillCard(true);
        EndNumbering();
    }

    public override void OnClick_Skill_PrevStep() => bottomArea.SetListState_NextOrPrev(isNext: false);

    public override void OnClick_Skill_NextStep()
    {
        if (bottomArea.IsLastStep && Doubt is { } doubt && !IsQuestioned(doubt)) Question(doubt);
        else bottomArea.SetListState_NextOrPrev(isNext: true);
    }

    internal override BoardPointer UnderPointer()
    {
        var under = BoardPointer.At(World.Current.Input.PointerPosition, Accepts, IsMeantByName);
        return AimsAtWonders && under.Wonder != null ? under with { Slot = null } : under;
    }

    /// <summary>Whether a click on the player's name means the player, and not the slot that it covers. Only harm is meant for a rival.</summary>
    protected virtual bool IsMeantByName(PlayerBase player) =>
        (Card is CharacterActiveSkillCardBase || Card.cardBaseExcel is { DealsDamage: true }) && BoardPointer.IsRival(player);

    /// <summary>Whether the slot is worth a click.</summary>
    protected virtual bool Accepts(MapSlotBehavior slot) => Card.IsGoodAim(Battle, AimedAt(slot));

    /// <summary>A copy of the input with this slot as its target.</summary>
    protected UsingCardInput AimedAt(MapSlotBehavior slot)
    {
        var aimed = CardInput.Clone();
        aimed.targetSlot = new(slot.x, slot.y);
        return aimed;
    }

    protected UsingCardInput AimedAt(PlayerBase player)
    {
        var aimed = CardInput.Clone();
        aimed.targetPlayerIndex = player.playerIndex;
        aimed.targetSlot = player.Place;
        return aimed;
    }

    /// <summary>Marks what the card would hit. <c>null</c> marks nothing.</summary>
    protected void ShowHits(UsingCardInput? aimed)
    {
        if (QuibSlotController.instance is { } marks) marks.ShowHits(aimed is null ? [] : QuibSlotController.HitsOf(Card, aimed));
    }

    /// <summary>A click beside the targets says what the card wants. The next one gives it up.</summary>
    protected void Miss()
    {
        if (!bottomArea.IsClickForCard) return;
        ShowWantedTarget();
        if (hasMissed) GoBackUnlessLesson();
        hasMissed = true;
    }

    protected void GoBackUnlessLesson()
    {
        if (!IsTutorialNow) OnClick_Skill_PrevStep();
    }

    /// <summary>Dims the ground, so that slots and players stand out.</summary>
    protected static void StartBlackBack()
    {
        const int UnderSlots = -100;
        if (DisplayerHandler.Instance.CreateWalkingAnimationByNameAndIndex(GameDefinitions.Instance.UltBlack, null, null, 0) is not { } veil) return;
        veil.SetLayerRecursively_Morvia((int)LayerIndex.BattleMapSlot);
        foreach (var renderer in veil.GetComponentsInChildren<Renderer>())
        {
            renderer.SortingLayer = "";
            renderer.Order = UnderSlots;
        }
    }

    /// <summary>Living players on the target slot who may be meant by a card for a player.</summary>
    protected IEnumerable<PlayerBase> TargetsOnSlot(EBattleTargetType target)
    {
        var caster = Battle.dataModel.getPlayer(CardInput.casterIndex);
        return Battle.runtimeModel.alivePlayers.Where(player => player.Place == CardInput.targetSlot && target switch
        {
            EBattleTargetType.EnemyPlayer => player.info.belongRace != caster?.info.belongRace,
            EBattleTargetType.AllyPlayer or EBattleTargetType.Self => player.info.belongRace == caster?.info.belongRace,
            _ => true,
        });
    }

    protected static string Want(string target) => Localizer.GetLocalization($"BattleControlError_{BattleController.battleControlMethodType}", target);

    protected static string Say(string id) => Localizer.GetLocalization("BattleScreen", id);

    /// <summary>What the card does, for the player who aims it.</summary>
    protected string DescribeCard() => CardWords.Of(Card, Panel.Executor.ownPlayer);

    /// <summary>Answers a click where it was made.</summary>
    protected static void ShowMessageToPlayer(string text)
    {
        // Of the screen's height: the slot or figure that was clicked stays visible.
        const float Below = 0.1f;
        var (input, screen) = (World.Current.Input, World.Current.Screen);
        var place = new Vector3(input.PointerPosition - new Vector2(0, Below * screen.Height), 0);
        OverlapUIManager.Instance.ShowLifeTimeMessageWithPos(place, text, 1, poseInMousePos: true);
    }

    /// <summary>Says what the card wants to be aimed at.</summary>
    protected void ShowWantedTarget() => ShowMessageToPlayer(WantedTarget);
}
