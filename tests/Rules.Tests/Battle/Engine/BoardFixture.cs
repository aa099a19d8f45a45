namespace ZarnGame;

/// <summary>A ring of 4 x 4 cells, 12 slots, with a player for each given team at the lower left corner, facing right.</summary>
public abstract class BoardFixture
{
    protected BattleModel Model { get; } = new();

    protected BoardFixture(params int[] teams)
    {
        Model.mapData = new FullMapData
        {
            originListData =
            [
                .. from x in Enumerable.Range(0, 4)
                   from y in Enumerable.Range(0, 4)
                   where x is 0 or 3 || y is 0 or 3
                   select new MapGridSlot(x, y, null, 0),
            ],
        };
        Model.mapData.init();
        for (var i = 0; i < teams.Length; i++)
        {
            var player = new PlayerBase(i) { currentSlot = Model.mapData.getSlot(0, 0), currentDirection = EDirection.Right };
            player.info.belongRace = teams[i];
            player.buffCarrier.Init(player);
            player.SetCircularDirection(Model.mapData);
            Model.players.Add(player);
        }
        Model.InitLogger();
    }

    /// <summary>Everybody plays the first hero of the shipped tables, in the team they have. Hits and heals do what their numbers say.</summary>
    protected void GiveHeroes(int life)
    {
        ShippedContent.Load();
        var hero = BaseCardExcelManager.Instance.GetCardListByCardType(ECardType.Character)[0];
        foreach (var player in Model.players)
        {
            var team = player.info.belongRace;
            player.info = BattlePlayerInfo.GetFakeData(hero, deck: [], levels: new() { [hero] = 1 });
            player.info.belongRace = team;
            player.characterCard = player.info.characterCard!;
            player.currentLife = life;
        }
    }

    protected PlayerBase Player(int index) => Model.players[index];

    protected string Place(int index) => $"{Player(index).currentSlot} {Player(index).currentDirection}";

    protected void Put(int index, int x, int y, EDirection facing)
    {
        Player(index).currentSlot = Model.mapData.getSlot(x, y);
        Player(index).currentDirection = facing;
    }
}
