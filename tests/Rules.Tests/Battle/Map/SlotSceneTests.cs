/// <summary>Slot effects that give buffs and cards or play a scene, by the shipped tables.</summary>
public class SlotSceneTests
{
    private readonly BattleModel model;
    private readonly PlayerBase player;

    public SlotSceneTests()
    {
        // The arena and card tables must be loaded before the lines below index into them.
        ShippedContent.Load();
        // The random value is fixed, so an effect that draws from it gives the same result on each
        // run.
        model = new BattleModel { mapData = Boards.Ring(), arenaData = ArenaExcelManager.Instance.GetListByType(EArenaType.Standard)[0],
            storeRandomValue = 0.9 };
        // Index, race and x are all i. Three different races make everyone an enemy of everyone
        // else, and the players stand on (0,0), (1,0) and (2,0).
        for (var i = 0; i < 3; i++)
        {
            var member = new PlayerBase(i)
            {
                info = new BattlePlayerInfo { belongRace = i, playerAccountLevel = 1 },
                currentSlot = model.mapData.getSlot(i, 0),
                characterCard = new CharacterCard(BaseCardExcelManager.Instance.GetCardListByCardType(ECardType.Character)[0], 1),
            };
            member.buffCarrier.Init(member);
            model.players.Add(member);
        }
        model.InitLogger();
        player = model.players[0];
    }

    /// <summary>Applies the changes of buffs and names all actions.</summary>
    private string Run(IEnumerable<DisplayActionBase>? actions)
    {
        // Null actions give an empty string, so a caller can't tell null from an empty list here
        // and has to assert on the list itself where that matters.
        var names = new List<string>();
        foreach (var action in actions ?? [])
        {
            // The last two letters are cut off, so AddBuffDA is listed as AddBuff.
            names.Add(action.GetType().Name[..^2]);
            // Only buff changes reach the model, because later calls depend on the buffs held.
            // Mana, damage, cards and teleports are named but not executed, so calls can be
            // repeated without those piling up.
            if (action is AddBuffDA or RemoveBuffDA or ModifyBuffDA) action.ExcuteOutside(model);
        }
        return string.Join(' ', names);
    }

    [Fact]
    public void BothSidesOfAChestOpenIt()
    {
        // The two sides share their state through the player's buffs. The first pass leaves a
        // mark, the same side again adds nothing, and the other side swaps the mark for the attack
        // bonus.
        var left = new MapSlotEffect_ChestLeft();
        var right = new MapSlotEffect_ChestRight();
        Assert.Equal("PassChestSlot AddBuff", Run(left.OnPlayerMoveThrough(player, model)));
        Assert.Equal("PassChestSlot", Run(left.OnPlayerMoveThrough(player, model)));
        Assert.Equal("PassChestSlot RemoveBuff AddBuff ChestSlotAtkBuffPerformance", Run(right.OnPlayerMoveThrough(player, model)));
        // Single also proves that the mark is gone and only the bonus is left.
        var bonus = Assert.IsType<ChestAttackBuff>(Assert.Single(player.buffCarrier.buffDictionary.Values));
        Assert.Equal(GameDefinitions.Instance.BATTLE_CHEST_GAINED_ATK, bonus.ATK_Value);
        // With the chest opened, the next pass leaves a new mark, so the cycle starts over from
        // either side.
        Assert.Equal("PassChestSlot AddBuff", Run(right.OnPlayerMoveThrough(player, model)));
    }

    [Fact]
    public void EveryStopOnAMissileSlotRaisesTheCount()
    {
        // Only player 0 stays, so the names below are what the slot gives with no enemy present.
        model.players.RemoveRange(1, 2);
        var slot = new MapSlotEffect_MultiMissileAttack();
        // The first stop creates the buff and the second changes that same one, so one buff with a
        // count of 2 is expected, not two buffs.
        Assert.Equal("AddBuff", Run(slot.OnPlayerStayTriggerGrid(player, model)));
        Assert.Equal("ModifyBuff", Run(slot.OnPlayerStayTriggerGrid(player, model)));
        Assert.Equal(2, player.buffCarrier.buffDictionary.Values.OfType<MultiMissileSlotBuff>().Single().MissileCount);
    }

    [Fact]
    public void GlovesPullEveryEnemyOverAndPunchHim()
    {
        // The list is inspected without being run, so nobody moves or loses life.
        var actions = new MapSlotEffect_GloveAndAttack().OnPlayerStayTriggerGrid(player, model);
        var hits = actions.OfType<ReceiveDamageDA>().ToList();
        Assert.Equal([1, 2], hits.Select(hit => hit.playerIndex));
        Assert.All(hits, hit => Assert.True(hit.damage.originValue > 0 && hit.damage.casterIndex == 0));
        // Both enemies are pulled to (0,0), where player 0 stands.
        Assert.All(actions.OfType<TeleportToPosDA>(), pull => Assert.Equal((0, 0), (pull.x, pull.y)));
        // Assert.All passes on an empty list, so the count is what proves that there were two
        // pulls.
        Assert.Equal(2, actions.OfType<TeleportToPosDA>().Count());
    }

    [Fact]
    public void CardsComeAtTheLevelOfSlots()
    {
        // The cast and the index need the card to be the first action. Its level is worked out
        // from the arena and the rarity of card 2, so a change of the tables doesn't break the
        // comparison.
        var gain = (GainOneCardDA)new MapSlotEffect_GainMissile().OnPlayerStayTriggerGrid(player, model)[0];
        Assert.Equal((2, model.GetArenaSlotCardLv(1, BaseCardExcelManager.Instance.GetRarityById(2))), (gain.gainCardId, gain.cardLevel));

        var rare = (GainOneCardDA)new MapSlotEffect_GainRandomRareCard().OnPlayerStayTriggerGrid(player, model)[0];
        // Which card comes depends on the draw, so only its rarity is compared.
        Assert.Equal(CardRarityType.rare, BaseCardExcelManager.Instance.GetRarityById(rare.gainCardId));
    }

    [Fact]
    public void EventsDifferByTheThrow()
    {
        // Join pulls the throws one at a time, so each value is in the model when its own effect
        // runs. The part before the comma belongs to 0.5, the part after it to 0.99.
        string Events(MapSlotEffectBase effect) => string.Join(',', new[] { 0.5, 0.99 }.Select(random =>
        {
            model.storeRandomValue = random;
            return Run(effect.OnPlayerStayTriggerGrid(player, model));
        }));
        Assert.Equal("ModifyMana,GainOneCard", Events(new MapSlotEffect_GoodEvent()));
        Assert.Equal("ModifyMana,ModifyMana", Events(new MapSlotEffect_BadEvent()));
    }

    [Fact]
    public void AShopSellsOnlyInABossFight()
    {
        var shop = new MapSlotEffect_IngredientShop1();
        // No boss fight is set up, so an empty list is expected. Null would fail here.
        Assert.Empty(shop.OnPlayerStayTriggerGrid(player, model));
        // The placeholder comes back unfilled, and neither call needs an object behind its null.
        Assert.Equal("{0}", shop.GetRealDesc("{0}", null));
        Assert.Null(shop.ReturnTileImageName(null));
    }

    [Fact]
    public void ASlotAsksItsEffectOnlyForPlayersWhoMayTriggerIt()
    {
        var slot = model.mapData.getSlot(0, 0)!;
        slot.slotEffect = new MapSlotEffect_Add30Mana();
        Assert.Equal("ModifyMana", Run(slot.OnPlayerStayTriggerGrid(player, model)));
        Assert.Equal("ModifyMana", Run(slot.OnPlayerStayTriggerGridAI(player, model)));
        // AddBuff only returns actions. Run has to execute them before the player holds the
        // shield.
        Run(player.buffCarrier.AddBuff(new Shield(), model, int.MinValue, true));
        // A barred player gets null, not an empty list, on both the normal and the AI path.
        Assert.Null(slot.OnPlayerStayTriggerGrid(player, model));
        Assert.Null(slot.OnPlayerStayTriggerGridAI(player, model));
        // The shield bars triggering only. The player still counts as standing on the slot.
        Assert.Equal([player], slot.GetPlayersOnSlot(model));
        Assert.Null(model.mapData.getSlot(0, 3)!.GetPlayerOnSlot(model));
    }

    [Fact]
    public void OnlyBombsGoOffBesideAPlayer()
    {
        var slot = model.mapData.getSlot(1, 0)!;
        // hasRemoved doesn't keep a bomb from reacting to a player beside it, while ExplodeNPC
        // below skips an NPC that has it set.
        slot.slotNPC = new Mine(ENPCType.BasicBomb) { hasRemoved = true };
        Assert.Equal("WaitSec", Run(slot.OnPlayerBeside(player, model)));
        slot.slotNPC = new Mine(ENPCType.Banana);
        Assert.Null(slot.OnPlayerBeside(player, model));
        // A blast of reach 1 around (0,0) covers (1,0) and sets off even the banana, which ignored
        // the player beside it.
        Assert.Equal("WaitSec", Run(ExplosionComputer.ExplodeNPC(model, player.currentSlot!, EDirection.Middle, new(EDistanceRule.Cross, 1))));
        slot.slotNPC.hasRemoved = true;
        Assert.Empty(ExplosionComputer.ExplodeNPC(model, player.currentSlot!, EDirection.Middle, new(EDistanceRule.Cross, 1)));
    }

    private sealed class Shield : AbilityBuffBase
    {
        public override bool AbleToTriggerGrid() => false;
    }

    private sealed class Mine(ENPCType type) : NPCBase
    {
        public override ENPCType npcType => type;
        /// <summary>
        /// The single WaitSec is a marker: seeing it in the names proves that the explosion was
        /// called.
        /// </summary>
        public override List<DisplayActionBase> OnNPCExplosion(MapGridSlot currentSlot, BattleModel model) => [new WaitSecDA(1)];
    }
}
