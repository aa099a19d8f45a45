namespace ZarnGame.Client;

/// <summary>The editor on the first layout, and then on one that shows every decoration.</summary>
public sealed class HomelandEditorScene : InterfaceScene
{
    private static HomeLandFacilityExcelManager Rows => HomeLandFacilityExcelManager.Instance;

    /// <summary>Bands of all floors, with buildings and terrain in rows on both sides of the board.</summary>
    /// <param name="isFull">Covers every cell with a floor, and repeats the decorations until there is no room.</param>
    public static PlayerDecoDeckDBEntity Showcase(string background, bool isFull)
    {
        PlayerDecoDeckDBEntity layout = new() { DecoDeckName = "Showcase", DeckBackgroundID = background };
        var floors = Rows.GetAllFacilityByType(EDecoType.Floor);
        var things = Rows.GetList().FindAll(static row => row.Layer is EHomelandDecoLayer.Building or EHomelandDecoLayer.Terrain);
        var placed = 0;
        foreach (var (x, y) in HomelandGrid.Cells)
        {
            if (isFull || x - y is > 14 and < 20) Add(floors[(x + y + 16) / 8], x, y);
            var isSpot = isFull ? x % 2 == 0 && y % 2 == 0 : x % 4 == 0 && y % 4 == 0 && x + y is > -12 and < 40 && x - y is > -22 and < 22;
            var isFree = !HomelandGrid.Footprint(x, y, 3, 3).Any(static cell => HomelandGrid.IsInBattleSlot(cell.X, cell.Y));
            if (isSpot && isFree) Add(things[placed++ % things.Count], x, y);
        }
        return layout;

        void Add(HomeLandFacilityExcelEntity row, int x, int y) =>
            layout.DecosInDeck.Add(new() { decoID = row.DecoID, cornerPointZarnCordX = x, cornerPointZarnCordY = y });
    }

    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        var editor = BuildHomeLandFacilityPanel.Open(Player.playerDecoDeck![0]);

        Step("types", editor.OnClick_StartBuild);
        Step("buildings", () => editor.OnClick_DecoType(Rows.GetDataByID("Bakery")!.decoTypeExcel!));
        Step("placing", () => editor.OnClick_SelectFacility(Rows.GetDataByID("Bakery")!));
        Step("floor", () =>
        {
            editor.OnClick_CancelOneBuilding();
            editor.OnClick_SelectFacility(Rows.GetDataByID("FloorPlanks")!);
        });
        Step("showcase", static () => BuildHomeLandFacilityPanel.Open(Showcase("Background004", isFull: false)));
    }
}
