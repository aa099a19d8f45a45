namespace ZarnGame.Surveys;

/// <summary>
/// Whether a newcomer's first duels have more than one way to be won: what each card of the first deck adds to the victories over the rivals below
/// <see cref="HighestRating"/>, and how the deck does without its best card.
/// </summary>
public static class StarterSurvey
{
    private const int HighestRating = 100;

    private sealed record Duel(string Rival, bool IsWon, Dictionary<string, int> Damage);

    /// <param name="player">Who plays the deck; <c>null</c> for somebody like most computer players of the middle arenas.</param>
    /// <param name="deck">Eight cards, before which a hero may stand; empty for the first deck of a new account.</param>
    public static IEnumerable<string> Run(int firstSeed, int count, string? player, params int[] deck)
    {
        if (deck.Length == 0) deck = [.. GameDefinitions.Instance.FirstDeck_1];
        else DeckPool.CheckDeck(deck);
        if (DeckPool.Find(deck[0]).cardType != ECardType.Character) deck = [GameDefinitions.Instance.FirstChar_1, .. deck];
        var duels = Play(firstSeed, count, player, deck);
        yield return $"The deck wins {ShareOfWins(duels)}";
        foreach (var rival in duels.GroupBy(static duel => duel.Rival)) yield return $"  against {rival.Key} {ShareOfWins([.. rival])}";

        var damage = duels.Where(static duel => duel.IsWon).SelectMany(static duel => duel.Damage)
            .GroupBy(static entry => entry.Key, static entry => entry.Value)
            .Select(static source => (Source: source.Key, Sum: source.Sum())).OrderByDescending(static source => source.Sum).ToList();
        double all = damage.Sum(static source => source.Sum);
        foreach (var (source, sum) in damage) yield return $"  {100 * sum / all:0.0} % of the damage in won duels: {source}";

        var names = deck.ToDictionary(static card => DeckPool.Find(card).cardName);
        if (damage.Find(source => names.ContainsKey(source.Source)).Source is not { } best) yield break;
        var others = deck.Where(card => card != names[best]).ToArray();
        yield return $"Without {best} it wins {ShareOfWins(Play(firstSeed, count, player, others))}";
    }

    private static WinShare ShareOfWins(List<Duel> duels) => WinShare.Of(duels.Count(static duel => duel.IsWon), duels.Count);

    private static List<Duel> Play(int firstSeed, int count, string? player, int[] deck)
    {
        var rivals = AI_PersonalityExcelManager.Instance.GetLadder().FindAll(static row => row.AI_ELO < HighestRating);
        return BalanceSurvey.Sample(firstSeed, count, seed =>
        {
            var rival = BalanceSurvey.Pick(rivals);
            var (newcomer, opponent) = (MakeNewcomer(player, deck), BalanceSurvey.AtOwnLevel(rival));
            var begins = RandomGenerator.nextInt(0, 2) == 0;
            ContestBattle? battle = null;
            var duel = BalanceSurvey.Play(
                seed, begins ? newcomer : opponent, begins ? opponent : newcomer, rival.AI_ELO, watch: made => battle = made);
            return new Duel(rival.personalityName, duel.Winner == newcomer, DamageOf(newcomer, battle!));
        });
    }

    /// <summary>Somebody with the cards as a new account gets them.</summary>
    private static Contestant MakeNewcomer(string? player, int[] deck)
    {
        player ??= AI_PersonalityExcelManager.Instance.GetLadder().First(static row => row.classExcelID == "Standard").personalityID;
        return new Contestant(player)
        {
            Deck = [.. deck.Select(static card => KeyValuePair.Create(card, BalanceSurvey.LowestLevel(card)))],
        };
    }

    /// <summary>The life that each card has cost the rival, also by what it has laid; the rest goes by the kind of damage.</summary>
    private static Dictionary<string, int> DamageOf(Contestant newcomer, ContestBattle battle)
    {
        Dictionary<string, int> damage = [];
        Dictionary<(EDamageSourceType Source, int Value), string> laid = [];
        string? cause = null;
        foreach (var action in battle.dataModel.allPastDA)
        {
            if (action is PlayCardDA play) cause = IsNewcomer(play.playerIndex) ? play.playCard.cardBaseExcel!.cardName : null;
            else if (action is UseActiveSkillDA use) cause = IsNewcomer(use.playerIndex) ? "the skill" : null;
            else if (action is RollDiceDA or SomeoneTurnStartDA or SomeoneTurnEndDA) cause = null;
            else if (action is CreateNPCAtPosDA { originNPC: NPCWithDamageBase npc } && cause != null)
                laid[(npc.damageData.damageSource, npc.damageData.originValue)] = cause;
            else if (action is ReceiveDamageDA { damage.damageType: not EDamageType.Heal } hit
                && IsNewcomer(hit.damage.casterIndex) && !IsNewcomer(hit.playerIndex))
            {
                var source = cause ?? laid.GetValueOrDefault((hit.damage.damageSource, hit.damage.originValue)) ?? hit.damage.damageSource.ToString();
                damage[source] = damage.GetValueOrDefault(source) - hit.realDamage;
            }
        }
        return damage;

        bool IsNewcomer(int player) => player >= 0 && battle.PlayerAt(player) == newcomer;
    }
}
