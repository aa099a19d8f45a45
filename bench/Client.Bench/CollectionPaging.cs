/*
 * Times the collection panel and the info popups in one world, in the order in which a player
 * meets them. The lobby panel comes first, then the collection is opened twice, its pages are
 * turned with and without a canvas, and at last the card and hero popups are opened twice each.
 * Each stage starts from the screen that the former one left, and the untimed frames between them
 * let it settle.
 */
using Morvia.Game.Entity;
using Morvia.Game.EntityData;
using ZarnGame;
using static ZarnGame.Game.ThreadClock;

/// <summary>What the collection of a player who owns every card costs: opening it, turning a page, a frame at rest, and the info popups.</summary>
internal static class CollectionPaging
{
    /// <summary>Twice through all pages.</summary>
    private const int Turns = 28;

    public static void Measure()
    {
        BenchStart.LikeTheGame();
        using var world = BenchStart.MakeWorld();
        var manager = BenchStart.Enter(PlayerWithAllCards());
        using var screen = new BenchScreen();

        // The lobby is always there before the collection.
        manager.ShowPanel<MainPanel>();
        Step(60, null);
        foreach (var visit in (string[])["first", "second"])
        {
            manager.HidePanel<MainPanel>();
            Step(30, null);
            // The call and the two frames after it are added up, so that work which the panel puts
            // off to its first frames counts too.
            Console.WriteLine($"{visit} opening, without drawing: {Time(() => manager.ShowPanel<NewCardDeckPanel>()) + Time(() => Step(2, null)):0.0} ms");
            Step(30, null);
            // Only the first visit is closed: the second leaves the panel open for the page turns
            // below.
            if (visit == "first") manager.HidePanel<NewCardDeckPanel>();
        }

        var panel = manager.GetPanel<NewCardDeckPanel>();
        foreach (var (what, canvas) in new[] { ("without drawing", null), ("drawn", screen) })
        {
            Step(60, canvas);
            // After a long rest the engine caches what changed last time, too.
            foreach (var rest in (int[])[20, 300])
            {
                // ToArray runs the turns here, once. Sorted by First, the 28 turns have their
                // median at index 14 and their worst at the end, while SlowestAfter has to be
                // searched for its own maximum.
                var turns = Enumerable.Range(0, Turns).Select(_ => Turn(canvas, rest)).OrderBy(turn => turn.First).ToArray();
                Console.WriteLine($"page turn and its frame, {rest} frames apart, {what}: median {turns[Turns / 2].First:0.0} ms, "
                    + $"worst {turns[^1].First:0.0} ms; slowest frame after it {turns.Max(turn => turn.SlowestAfter):0.0} ms");
            }
            Console.WriteLine($"frame at rest, {what}: {Time(() => Step(300, canvas)) / 300:0.000} ms");
        }

        foreach (var (popup, id) in new[] { ("card", 1), ("hero", 1011) })
        {
            foreach (var visit in (string[])["first", "second"])
            {
                var time = Time(() => CardInfoPopups.Open(id)) + Time(() => Step(2, null));
                Console.WriteLine($"{visit} opening of the {popup} popup, without drawing: {time:0.0} ms");
                Step(30, null);
                // Closes whatever popup the id has opened, by its runtime type, so the loop needs
                // no popup class for "card" or "hero".
                manager.ClosePopupDirectly(manager.currentPopup!.GetType());
                Step(30, null);
            }
        }

        (double First, double SlowestAfter) Turn(BenchScreen? canvas, int rest)
        {
            // The turn is timed together with the one frame that follows it; the frames of the
            // rest are timed singly and only the slowest is kept.
            var time = Time(panel.ShowNextPageData) + Time(() => Step(1, canvas));
            return (time, Enumerable.Range(0, rest).Max(_ => Time(() => Step(1, canvas))));
        }

        void Step(int frames, BenchScreen? canvas)
        {
            for (var i = 0; i < frames; i++)
            {
                if (canvas is not null) canvas.Draw(world);
                else world.Step(1 / 60.0);
            }
        }
    }

    /// <summary>Nothing is new or can be raised, so that no request is sent.</summary>
    private static PlayerData PlayerWithAllCards()
    {
        var player = BenchStart.NewPlayer();
        player.SetFlag("ChangeCardPage", "true");
        foreach (var card in BaseCardExcelManager.Instance.GetList().Where(card => card.functionalType == ECardFunctionalType.Normal))
            player.playerCard![card.id] = new CardDBEntity { CardID = card.id, CardLevel = 10, CardPiece = card.id % 3 };
        return player;
    }
}
