/*
 * Keeps the card requests of a union moving. AskForCard opens one for a mate, NextDonor and
 * NextDonationTime settle who gives next and when, and Donate and Expire carry out what is due.
 * CatchUp runs them as deeds in order of time and lists the deeds anew after each, so a deed must
 * change whatever made it due.
 */
namespace ZarnGame.Server;

// Mates ask for cards that people can spare, and fill everybody's requests.
internal sealed partial class UnionMates
{
    private static readonly TimeSpan FirstDonationDelay = TimeSpan.FromMinutes(3);

    /// <summary>A person's request is full after about this time, if the union has enough mates.</summary>
    private static readonly TimeSpan FillingTime = TimeSpan.FromHours(4);

    private void AskForCard(UnionRecord union, DateTime time)
    {
        // Moved on before any return: if no mate is free or no card is wanted, CatchUp would
        // otherwise find the same deed due again without end.
        union.NextRequestTime = time + Minutes(100, 200);
        // A mate with a request still open doesn't ask again.
        if (AnyMate(union, member => union.Data.askingCards.Values.All(request => request.AskingPlayerKey != member.MemberKey)) is not { } asker) return;

        var rarities = DonationEventExcelManager.Instance.GetRequestableRarity(time.DayOfWeek) ?? [];
        // The first person among the members decides which cards are asked for, so that they have
        // copies to give; without one the asker's own cards serve.
        var person = union.MemberKeys.Select(key => Accounts.Peek(key)!).FirstOrDefault(static account => !account.IsComputer) ?? asker;
        var wanted = person.Data.playerCard!.Values
            .Where(card => card.CardPiece > 0 && card.cardExcel is { cardType: ECardType.Normal } row && rarities.Contains(row.rarityType))
            .Select(static card => card.CardID).Except(union.Data.askingCards.Values.Select(static request => request.CardID)).Order().ToList();
        if (wanted.Count == 0) return;

        var request = CardRequestRules.NewRequest(asker.Data, RandomGenerator.GetRandomOneElementFromList(wanted));
        // Expiry and donations count from the time the request fell due, which may be hours before
        // now.
        request.AskTime = time;
        Get<CardRequests>().Open(union, asker, request);
    }

    /// <summary>The mate who has given least to the request; <c>null</c> if none may or wants to give more.</summary>
    private UnionMemberDBEntity? NextDonor(UnionRecord union, UnionAskingCardDBEntity request)
    {
        // Half of a mate's request is left for people.
        if (Accounts.Peek(request.AskingPlayerKey)!.IsComputer && request.ReceiveNumber >= request.TargetNumber / 2) return null;
        // The limit follows from the rarity and the donor's arena level. Among mates who have
        // given equally, the sum of the keys decides: with seven members, request 10 puts mate 4
        // (14 % 7 = 0) before mate 5 (1), while request 9 puts mate 5 (0) before mate 4 (6).
        var rarity = CardRequestRules.RarityOf(request.CardID);
        return MatesIn(union)
            .Where(mate => mate.MemberKey != request.AskingPlayerKey && GivenBy(mate) < rarity.DonateLimit(Accounts.Peek(mate.MemberKey)!.Player.ArenaLV))
            .OrderBy(GivenBy).ThenBy(mate => (mate.Key + request.Key) % union.MemberKeys.Count).FirstOrDefault();

        int GivenBy(UnionMemberDBEntity mate) => union.Data.DonatedCount(request.Key, mate.MemberKey);
    }

    /// <summary>
    /// Spreads the donations evenly over FillingTime: with a target of 5, the third falls due after
    /// 4 h * 2 / 4 = 2 h, plus the three minutes. A target of 1 would divide by zero, so it waits
    /// the full time. A donor who joined later counts from joining.
    /// </summary>
    private static DateTime NextDonationTime(UnionAskingCardDBEntity request, UnionMemberDBEntity donor)
    {
        var wait = request.TargetNumber == 1 ? FillingTime : FillingTime * request.ReceiveNumber / (request.TargetNumber - 1);
        return Later(request.AskTime + wait, donor.JoinUnionTime) + FirstDonationDelay;
    }

    /// <summary>
    /// A rarity without a reward row earns the donor no points. The flag isMissed is true when the
    /// asker is the member just logging in.
    /// </summary>
    private void Donate(UnionRecord union, UnionAskingCardDBEntity request, UnionMemberDBEntity donor, DateTime time, bool isMissed)
    {
        donor.TotalDonatePoint += DonationRewardExcelManager.Instance.GetEntityByRarity(CardRequestRules.RarityOf(request.CardID))?.gainDonationPoint ?? 0;
        Get<CardRequests>().Book(union, request, donor.MemberKey, time, isMissed);
        Get<Unions>().Announce(union, UnionEventType.DonateCard);
    }

    /// <summary>
    /// Closing takes the request out of the list from which DueDeeds makes its deeds.
    /// </summary>
    private void Expire(UnionRecord union, UnionAskingCardDBEntity request)
    {
        Get<CardRequests>().Close(union, request.Key);
        Get<Unions>().Announce(union, UnionEventType.DonateCard);
    }
}
