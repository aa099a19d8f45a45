using System.Globalization;

namespace ZarnGame;

/// <summary>
/// One card, played on a plain ring by a player who has an enemy and a friend there, and the turns that follow. It keeps what changed, so that a test can
/// compare it with the card's text.
/// </summary>
/// <remarks>Nothing is drawn at random: the test says every throw.</remarks>
internal sealed class PlayedCard : HeadlessBattleController
{
    public const int Caster = 0;
    public const int Enemy = 1;
    public const int Friend = 2;

    private const int PlainHero = 1011;

    /// <summary>Everybody's at first: a round number for cards that take a share of it, and more than any card takes.</summary>
    public const int Life = 5000;

    private const int TurnsToWatch = 6;
    private const int OwnWonder = 1;
    private const int EnemyWonder = 2;
    private const int FriendAt = 11;

    /// <summary>Where a bomb lies, for cards that need one.</summary>
    public const int BombAt = 13;
    private const double Chance = 0.5;

    private static readonly MapSlotCoordinate OutOfTheWay = new(0, 4);

    /// <summary>Small and odd, so that it isn't mistaken for a card's number.</summary>
    private const int LifeOfABlow = 7;

    private readonly int m_cardId;
    private readonly int m_level;
    private readonly Dictionary<string, HashSet<int>> m_watched = [];
    private bool m_isPlayed;

    /// <param name="round">The round in which it is played.</param>
    /// <param name="casterAt">Counted in slots along the ring from its corner.</param>
    /// <param name="isStrong">Whether the caster's damage and heals are doubled.</param>
    public PlayedCard(int cardId, int level, int round, int casterAt, int enemyAt, int enemyLife, bool hasWonders = true, bool isStrong = false)
    {
        m_cardId = cardId;
        m_level = level;
        OnBrokenStep = (action, exception) => throw new InvalidOperationException($"Card {cardId}: {action} threw", exception);
        StartWithoutAnswers(new BattleSetting
        {
            isServer = true, mapData = MakeBoard(),
            playerInfoList = [.. new[] { 0, 1, 0 }.Select(static team => MakePlayer(team))],
        });
        foreach (var model in Models)
        {
            model.turnCount = round;
            foreach (var player in model.players) player.currentLife = Life;
            model.players[Enemy].currentLife = enemyLife;
            if (hasWonders) BuildWonders(model);
        }
        Put(Caster, casterAt);
        Put(Enemy, enemyAt);
        Put(Friend, FriendAt);
        // Something for cards that take effects away or clear the board.
        EnqueueDisplayActionList(dataModel.players[Enemy].buffCarrier.AddBuff(new WallBuff(TurnsToWatch, 0, EBuffType.None, Enemy), dataModel));
        // A bruise, for the kick that hurts more with each.
        EnqueueDisplayActionList(dataModel.players[Enemy].buffCarrier.AddBuff(new Korrinel_KungFu_WeakBuff(Caster), dataModel));
        EnqueueDisplayAction(new CreateNPCAtPosDA(
            SlotAt(BombAt), new BasicBombNPC(new() { originValue = LifeOfABlow, casterIndex = Enemy }, new(EDistanceRule.NoDistance, 0), TurnsToWatch),
            Enemy, level: 1));
        EnqueueDisplayAction(new CreateNPCAtPosDA(OutOfTheWay, new GodAngelNPC(GameDefinitions.Instance.CARD_ID_GodAngel, m_level), -1, level: 1));
        if (isStrong) EnqueueDisplayActionList(dataModel.players[Caster].buffCarrier.AddBuff(new DoublingBuff(), dataModel));
        FetchNextAction();
    }

    /// <summary>The card's text as the caster reads it.</summary>
    public string Text => BaseCardExcelManager.Instance.GetDataByID(m_cardId)!.GetDesc(
        inBattle: true, complicated: true, m_level, dataModel.players[Caster], damageRatio: 1, effectRatio: 1, keepLinks: true);

    /// <summary>The number on the card's face, as the caster sees it.</summary>
    public int Face => CardDescription.MainValueNow((AbstractZarnCardBase)dataModel.GetCardDataByID(m_cardId, m_level), dataModel.players[Caster]);

    /// <summary>All amounts by which life or mana changed at once, and counts of what happened in one turn.</summary>
    public HashSet<int> Amounts { get; } = [];

    /// <summary>Changes of attack, defence and other percentages, in points.</summary>
    public HashSet<int> Percentages { get; } = [];

    /// <summary>How long each effect lasted, in turns of those whom it concerns; nothing if the battle ended before.</summary>
    public IEnumerable<int> Durations => IsEnding ? [] : m_watched.Values.Select(static turns => turns.Count);

    /// <summary>In how many turns the player's income was another than usual.</summary>
    public int TurnsOfOtherIncome(int player) => m_watched.GetValueOrDefault(OtherIncome(player))?.Count ?? 0;

    public bool DidAnything { get; private set; }

    /// <summary>What a computer player expected otherwise than it came; <c>null</c> if nothing.</summary>
    public string? Surprise { get; private set; }

    private IEnumerable<BattleModel> Models => [dataModel, runtimeModel];

    /// <summary>A ring of 32 slots without effects but two wonder slots.</summary>
    private static FullMapData MakeBoard()
    {
        var wonder = OwnWonder;
        var map = Boards.DrawWith(
            new() { ['w'] = () => new MapSlotEffect_Wonder { linkWonderId = wonder++ } },
            ["####w####", .. Enumerable.Repeat("#       #", 7), "####w####"]);
        for (var i = OwnWonder; i < wonder; i++) map.originSundryData.Add(i, new WonderSundry { index = i });
        map.startPoints = [.. Enumerable.Range(0, 3).Select(static x => new StartPointData { x = x, y = 0, startDirection = EDirection.Right })];
        return map;
    }

    private static BattlePlayerInfo MakePlayer(int team)
    {
        var info = BattlePlayerInfo.GetFakeData(PlainHero, [9, 9, 9, 9, 9, 9, 9, 9], new() { [PlainHero] = 1, [9] = 1 });
        info.belongRace = team;
        return info;
    }

    private static void BuildWonders(BattleModel model)
    {
        foreach (var (index, wonder) in model.mapData.runtimeWonderObjects)
        {
            wonder.SetWonder(EWonderType.FinancialCenter, null);
            wonder.level = 2;
            wonder.ownRace = index == OwnWonder ? 0 : 1;
        }
    }

    /// <summary>Puts a player on the ring's lower side or, further on, its right one, facing along it.</summary>
    private void Put(int player, int place)
    {
        foreach (var model in Models)
        {
            var who = model.players[player];
            who.currentSlot = model.mapData.getSlot(SlotAt(place));
            who.currentDirection = place < 8 ? EDirection.Right : EDirection.Up;
            who.SetCircularDirection(model.mapData);
        }
    }

    private static MapSlotCoordinate SlotAt(int place) => place <= 8 ? new(place, 0) : new(8, place - 8);

    /// <summary>The caster finds the card, or has it as their skill, and plays it twice if that is allowed.</summary>
    /// <returns>Whether it may be played so.</returns>
    public bool Play(int target, int aim)
    {
        if (!PlayOnce(target, aim)) return false;
        PlayOnce(target, aim);
        // The god and the bomb would wait for whoever comes by.
        foreach (var model in Models)
            foreach (var place in (MapSlotCoordinate[])[OutOfTheWay, SlotAt(BombAt)]) model.mapData.getSlot(place)!.slotNPC = null;
        return true;
    }

    /// <summary>Whether the card, found once more, looks worth playing and is refused wherever it is aimed.</summary>
    public bool TemptsInVain()
    {
        var card = FindCard();
        return card.IsEffective(dataModel, dataModel.players[Caster]) && card.HasTarget(this) && !dataModel.players.Exists(target =>
            dataModel.mapData.GetAllSlots().Exists(slot => card.checkUsing(this, AimedAt(target.playerIndex, slot.GetCoordinate())).IsGeneralSuccsess()));
    }

    /// <summary>Whether the card, found once more, looks worth playing.</summary>
    public bool Tempts()
    {
        var card = FindCard();
        return card.IsEffective(dataModel, dataModel.players[Caster]) && card.HasTarget(this);
    }

    /// <summary>Plays the card once.</summary>
    /// <returns>Whether the enemy's slot was marked as hit, and whether the enemy was hurt.</returns>
    public (bool IsMarked, bool IsHurt) StrikeAt(int aim)
    {
        var enemy = dataModel.players[Enemy];
        var (life, place) = (enemy.currentLife, enemy.currentSlot!);
        var card = (AbstractZarnCardBase)dataModel.GetCardDataByID(m_cardId, m_level);
        var isMarked = card.GetMarkedSlots(dataModel, AimedAt(Caster, SlotAt(aim))).Contains(place);
        PlayOnce(Caster, aim);
        return (isMarked, enemy.currentLife < life);
    }

    private static UsingCardInput AimedAt(int target, MapSlotCoordinate slot) => new()
    {
        casterIndex = Caster, targetPlayerIndex = target, targetSlot = slot,
        otherParam1 = target == Enemy ? EnemyWonder : OwnWonder, otherParam2 = (int)EWonderType.MissileBase,
    };

    private bool PlayOnce(int target, int aim)
    {
        var input = AimedAt(target, SlotAt(aim));
        var isSkill = BaseCardExcelManager.Instance.GetDataByID(m_cardId)!.cardType == ECardType.ActiveSkill;
        var card = isSkill ? MakeSkill() : FindCard();
        input.isFromDeck = isSkill;
        input.controlIndex = isSkill ? 0 : card.controlIndex;
        if (!card.checkUsing(this, input).IsGeneralSuccsess() || !card.IsEffectiveAt(dataModel, input)) return false;
        m_isPlayed = true;
        var before = Describe(dataModel);
        var expected = dataModel.CopyForAI();
        PlayerInputActionBase use = isSkill ? new UseActiveSkillPIAction(Caster, input) : new UseCardPIAction(Caster, input);
        RandomGenerator.RunWith(new SameDraw(), () =>
        {
            card.PreExecuteAtModel(expected, input.Clone());
            use.DetermineRandomValue(this);
        });
        EnqueuePlayerInputAction(use);
        var after = Describe(dataModel);
        DidAnything |= after != before;
        Surprise ??= Describe(expected).Split('\n').Zip(after.Split('\n')).Where(static line => line.First != line.Second)
            .Select(static line => $"{line.First} / {line.Second}").FirstOrDefault();
        Look();
        return true;
    }

    /// <summary>What a card may change.</summary>
    private string Describe(BattleModel model)
    {
        var players = model.players.Select(player => string.Join(' ',
        [
            player.currentLife, player.currentMana, player.Place, player.currentDirection,
            .. player.diceBuffQueue.Select(dice => dice.StepsOf(player)),
            .. player.cardControl.hands.Values.Select(static card => $"{card.GetName()} {card.ManaOffset} {card.AttackRatio} {card.CardEffectRatio}"),
            // The card itself always goes, and a skill has to cool down.
            player.activeSkillCard.cardBaseExcel?.id == m_cardId ? "" : player.activeSkillCard.turnLeft,
            .. player.slotDeck.deck.Where(card => card.cardBaseExcel!.id != m_cardId).Select(static card => card.GetName()),
            .. player.buffCarrier.buffDictionary.Values.Select(static buff => $"{buff.BuffId} {buff.GetRealDesc(null, null)}"),
        ]));
        var lying = model.mapData.GetAllSlots().Select(static slot => slot.slotNPC?.npcID.ToString(CultureInfo.InvariantCulture) ?? "");
        var wonders = model.mapData.runtimeWonderObjects.Values.Select(static wonder => $"{wonder.ownRace} {wonder.level} {wonder.wonderType}");
        return string.Join('\n', [.. players, .. lying, .. wonders]);
    }

    private AbstractZarnCardBase FindCard()
    {
        EnqueueDisplayAction(new GainOneCardDA(Caster, m_cardId, m_level, ECardGetType.Skill, -1, canGetMoreCards: false, closeAnimation: true));
        FetchNextAction();
        return dataModel.players[Caster].GetSlotDeckFirstCard()!;
    }

    private CharacterActiveSkillCardBase MakeSkill()
    {
        foreach (var model in Models)
        {
            var skill = (CharacterActiveSkillCardBase)model.GetCardDataByID(m_cardId, m_level);
            skill.IsSkillUsable = true;
            model.players[Caster].activeSkillCard = skill;
        }
        return dataModel.players[Caster].activeSkillCard;
    }

    /// <summary>For some turns everybody throws the same.</summary>
    /// <param name="fights">Whether everybody also hits somebody in their turn.</param>
    public PlayedCard PassTurns(int steps, bool fights)
    {
        for (var i = 0; i < TurnsToWatch * battleSetting.playerInfoList.Count && !IsEnding; i++)
        {
            var current = dataModel.currentPlayerIndex;
            if (fights) Hit(current, current == Enemy ? Caster : Enemy);
            EnqueuePlayerInputAction(new RollDicePIAction(current) { diceList = [steps], modelRandomValue = Chance });
            if (!IsEnding) Look();
        }
        return this;
    }

    private void Hit(int from, int to)
    {
        EnqueueDisplayAction(new ReceiveDamageDA(to, new DamageData(EDamageSourceType.Missile) { originValue = LifeOfABlow, casterIndex = from }));
        FetchNextAction();
        Look();
    }

    private int Turn => dataModel.turnCount * battleSetting.playerInfoList.Count + dataModel.currentPlayerIndex;

    /// <summary>What is in force in the current turn.</summary>
    private void Look()
    {
        var current = dataModel.currentPlayerIndex;
        foreach (var player in dataModel.alivePlayers)
        {
            var ratios = player.GetAllRatio(EDamageSourceType.Other);
            Note(player, "attack", (int)ratios.attackPercentage - 100, current == player.playerIndex);
            // Defence matters in the other side's turns.
            Note(player, "defence", (int)ratios.defencePercentage, current == (player.playerIndex == Enemy ? Caster : Enemy));
            Note(player, "healing", (int)ratios.healPercentage - 100, current == player.playerIndex);
            if (player.playerIndex == current && (player.buffCarrier.IsFreezeMoving() || !player.GetAbleToControlChar())) Watch($"{current} is stopped");
            Amounts.Add(player.buffCarrier.GetTotalDiceCount() - GameDefinitions.Instance.BATTLE_DICE_BASIC_COUNT);
        }
        if (current != Enemy) return;
        foreach (var slot in dataModel.mapData.GetAllSlots())
            if (slot.slotNPC is { ownerPlayer.playerIndex: Caster } npc) Watch(npc.GetType().Name);
    }

    private void Note(PlayerBase player, string what, int change, bool matters)
    {
        if (change == 0) return;
        Percentages.Add(change);
        if (matters) Watch($"{what} of {player.playerIndex}");
    }

    private void Watch(string effect)
    {
        if (!m_watched.TryGetValue(effect, out var turns)) m_watched.Add(effect, turns = []);
        turns.Add(Turn);
    }

    public override void ExecuteDActionByHandler(DisplayActionBase da)
    {
        base.ExecuteDActionByHandler(da);
        if (m_isPlayed) Record(da);
    }

    private void Record(DisplayActionBase da)
    {
        switch (da)
        {
            case ReceiveDamageDA { finalDamage: { originValue: not LifeOfABlow } damage } hit:
                Amounts.Add(damage.getFinalValue());
                Watch($"{damage.damageType} {damage.damageSource} of {damage.originValue} for {hit.playerIndex}");
                break;
            case ModifyManaDA { manaSource: EModifyManaSourceType.TurnStart } income when income.displayManaValue != Income:
                Percentages.Add((income.displayManaValue - Income) * 100 / Income);
                Watch(OtherIncome(income.playerIndex));
                break;
            case ModifyManaDA { manaSource: not EModifyManaSourceType.TurnStart } change:
                Amounts.Add(Math.Abs(change.displayManaValue));
                Watch($"mana {change.displayManaValue} for {change.playerIndex}");
                break;
        }
        foreach (var part in da.mSubActions ?? []) Record(part);
    }

    private static string OtherIncome(int player) => $"income of {player}";

    private int Income => ManaExcelManager.Instance.GetManaGained(dataModel.turnCount);

    /// <summary>Gives a card and its forecast the same chance.</summary>
    private sealed class SameDraw() : SeededRandom(seed: 0)
    {
        public override int Next(int min, int max) => min + RandomValue.ToIndex(Chance, max - min);

        public override double NextDouble() => Chance;
    }

    private sealed class DoublingBuff : AbilityBuffBase
    {
        public DoublingBuff() => mBuffSustainRule = EBuffSustainRule.Infinity;

        public override void BuffAttack(DamageData damage, PlayerBase player) => damage.attackPercentage += 100;

        public override List<DisplayActionBase>? OnReceiveHeal(PlayerBase player, DamageData damage, BattleModel? model)
        {
            damage.healPercentage += 100;
            return null;
        }
    }
}
