/*
 * A simulated battle is set up in two stages, both led by the AIType of each seat.
 * GetAIInfoAndDeck draws one rating for the whole battle and fills the seats of a setting;
 * InitAIDecisionMaker later gives a seat the decision maker that belongs to its type. Both find
 * the type's generator in one table and leave the work to it.
 */
namespace ZarnGame.Client;

/// <summary>Builds the setting and the seats of a simulated battle from the kinds of its players.</summary>
public sealed class AIGeneratorManager
{
    /// <summary>Games are drawn from the ladder above this share of its height.</summary>
    private const float LowestShareOfLadder = 500f / 4400;

    /// <summary>
    /// A new AIType needs an entry here; without one, GeneratorOf throws as soon as the type is
    /// used.
    /// </summary>
    private readonly Dictionary<AIType, AIGeneratorBase> generatorTable = new()
    {
        [AIType.Origin] = new OriginAI_Generator(),
        [AIType.Origin_StrongCounterDeck] = new OriginAI_StrongCounterDeck_Generator(),
        [AIType.Origin_MiddileCounterDeck] = new OriginAI_MiddleCounterDeck_Generator(),
        [AIType.Origin_WeakCounterDeck] = new OriginAI_WeakCounterDeck_Generator(),
        [AIType.Origin_OldTimeBomb] = new OriginAI_OldTimeBomb(),
        [AIType.ML] = new MLAI_Generator(),
        [AIType.MMTree] = new MiniMaxTreeAI(),
        [AIType.MMTree_Depth3] = new MiniMaxTreeAI_MaxDepth3(),
        [AIType.MMTree_Depth3_OneCardRound1] = new MiniMaxTreeAI_MaxDepth3_OneCardRound1(),
        [AIType.MMTree_Depth3_OneCardRound2] = new MiniMaxTreeAI_MaxDepth3_OneCardRound2(),
        [AIType.MMTree_Depth3_OneCardRound2_OldScore] = new MiniMaxTreeAI_MaxDepth3_OneCardRound2_OldScore(),
        [AIType.MMTree_Depth4] = new MiniMaxTreeAI_MaxDepth4(),
        [AIType.MMTree_Depth4_OneCardRound2] = new MiniMaxTreeAI_MaxDepth4_StartUseOneCardRound2(),
    };

    public static AIGeneratorManager Instance => GameContext.Current.Get<AIGeneratorManager>();

    /// <summary>
    /// Decided by the generator's class, so a new kind of counter deck has to derive from that base
    /// to be made last.
    /// </summary>
    public bool IsCounterDeckAI(AIType type) => GeneratorOf(type) is OriginAI_CounterDeck_Base;

    /// <summary>Counter decks are made last, against the last other seat's character. With nobody to counter they stay default bots.</summary>
    public BattleSetting GetAIInfoAndDeck(IReadOnlyList<AIType> types)
    {
        var top = GameDefinitions.Instance.MAX_ELO_POINT;
        // The lower bound grows with the ladder: a top of 4400 puts it at about 500, a top of 8800
        // at about 1000.
        var elo = RandomGenerator.nextInt((int)(top * LowestShareOfLadder), top);
        var arenaLevel = ArenaExcelManager.Instance.GetDataByELO(elo, EArenaType.Standard)?.arenaLv ?? 1;
        var setting = BattleSetting.GetFakeData(EBattleConnectionType.Local, arenaLevel, EArenaType.Standard);
        var otherCharId = 0;
        // False sorts before true and the sort is stable, so ordinary seats come first in their
        // own order. With a counter deck in seat 0 and ordinary types in seats 1 and 2, the order
        // is 1, 2, 0, and seat 0 counters seat 2. Each seat keeps its index, so the result is
        // still stored in the right place.
        foreach (var (seat, type) in types.Index().OrderBy(seat => IsCounterDeckAI(seat.Item)))
        {
            // Only counter decks can be left at this point, so ending the loop skips no ordinary
            // seat; the rest keep what GetFakeData put there.
            if (IsCounterDeckAI(type) && otherCharId <= 0) break;
            setting.playerInfoList[seat] = GetAIData(type, new(elo, otherCharId)).battlePlayerInfo;
            // Counter decks don't change the target, so several of them all counter the same
            // character.
            if (!IsCounterDeckAI(type)) otherCharId = setting.playerInfoList[seat].playerDeck.CharacterCardId;
        }
        return setting;
    }

    public BattlePlayerInfoAndAI GetAIData(AIType type, GenerateAIInfoParam param) => GeneratorOf(type).GenerateAIInfo(param);

    /// <summary>
    /// The info should come from the same type's generator, since its AIBehaviorID decides which
    /// personality the decision maker is given.
    /// </summary>
    public void InitAIDecisionMaker(AIType type, BattlePlayerInfo info, string address, int port, LocalAIBattleInput seat) =>
        GeneratorOf(type).InitAIDecisionMaker(info, new(address, port), seat);

    private AIGeneratorBase GeneratorOf(AIType type) => generatorTable.GetValueOrDefault(type)
        ?? throw new ArgumentException($"[AIGeneratorManager: GetAIData] table not contains key = {type}");
}
