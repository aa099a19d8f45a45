/*
 * Gives the union tests a server with a fixed date and shortcuts to people, unions and card
 * requests. Person comes first, Found makes that player a leader, and Enter adds others by the
 * returned key. Found and Enter call the server's services directly, while AskForCard sends a real
 * request through the client. Each test class instance owns its server, and Dispose ends it.
 */
namespace ZarnGame;

/// <summary>A server on a Sunday, when no activity keeps members from leaving, with helpers for people's unions.</summary>
public abstract class UnionFixture : IDisposable
{
    /// <summary>
    /// Hours that tests add count from 8:00, so midnight is 16 hours away.
    /// </summary>
    protected TestServer Server { get; } = new(static options => options with { ForDevelopers = true }, startedAt: new DateTime(2026, 1, 4, 8, 0, 0));

    public void Dispose()
    {
        Server.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static UnionDBEntity Settings(string name, UnionJoinType joinType = UnionJoinType.AcceptAll, int trophies = 0) =>
        new() { Name = name, IconName = "Badge03", JoinType = (int)joinType, TrophyRequired = trophies };

    /// <summary>A player who has unlocked unions, with 1000 coins, 1000 diamonds and 20 pieces of each card.</summary>
    protected TestClient Person()
    {
        var person = Server.LogIn();
        person.Change(static data =>
        {
            data.playerDBEntity!.TotalPlayCount = 1;
            data.playerDBEntity.AccountLevel = 5;
            data.playerDBEntity.AccountMoney = 1000;
            data.playerDBEntity.AccountDiamond = 1000;
            foreach (var card in data.playerCard!.Values) card.CardPiece = 20;
        });
        return person;
    }

    /// <summary>A union that no computer account joins.</summary>
    protected int Found(TestClient leader, string name = "Dice Friends", UnionJoinType joinType = UnionJoinType.AcceptAll, int trophies = 0) =>
        Server.Run(() => Server.Get<UnionMembership>().Found(Server.Server.Accounts[leader.Key], Settings(name, joinType, trophies)).Key);

    /// <summary>
    /// Adds the player without a join request, so it also fills unions that need admission. The key
    /// must belong to an existing union. Without a person, a new one is made.
    /// </summary>
    protected TestClient Enter(int unionKey, UnionTitle title = UnionTitle.Member, TestClient? person = null)
    {
        person ??= Person();
        Server.Run(() => Server.Get<UnionMembership>().Add(Server.Get<Unions>().Find(unionKey)!, Server.Server.Accounts[person.Key], title));
        return person;
    }

    /// <summary>
    /// A player without a union yields an empty one, so a count of zero alone doesn't prove
    /// membership.
    /// </summary>
    protected UnionData UnionOf(TestClient member) => Server.PlayerDataOf(member.Key).playerUnion ?? new();

    protected int CommonCardOf(TestClient person) => Server.Run(() =>
        Server.Server.Accounts[person.Key].Data.playerCard!.Values.First(static card => card.cardExcel!.rarityType == CardRarityType.normal).CardID);

    protected UnionAskingCardDBEntity AskForCard(TestClient member) =>
        member.Ask<UnionCard_AskCardResponse>(new UnionCard_AskCardRequest(CommonCardOf(member))).Require().record!;
}
