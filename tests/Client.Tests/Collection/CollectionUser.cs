/*
 * Works the card collection screen through a player's headless host, with clicks and drags instead
 * of calls into the panel. The constructor opens the main panel and clicks a tab, which has to
 * happen before the panel is asked for. Panel, Tiles and Decks search the scene at each access, so
 * they follow the layout of the moment. Click, Drag and Back return only once the host is quiet,
 * and Edit, Add, Remove and Choose end in such a click.
 */
using System.Numerics;
using Engine;
using Morvia.Game.EntityData;

namespace ZarnGame;

/// <summary>A player who works the collection with the mouse.</summary>
internal sealed class CollectionUser
{
    public CollectionUser(TestPlayer player, string tab = "CardsTab")
    {
        Player = player;
        player.Do(() => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        Click(tab);
    }

    public TestPlayer Player { get; }

    public HeadlessHost Host => Player.Host;

    public NewCardDeckPanel Panel => Host.Find<NewCardDeckPanel>();

    public List<CollectionTile> Tiles => Panel.Object.GetComponentsInChildren<CollectionTile>();

    public List<int> ShownCards => Tiles.ConvertAll(tile => tile.CardID);

    public List<DeckPanelPre> Decks => Panel.Object.GetComponentsInChildren<DeckPanelPre>();

    public static List<int> CardsOf(DeckDBEntity deck) => deck.GetCardsList().ConvertAll(card => card.CardId);

    public CollectionTile Tile(int cardID) => Tiles.Single(tile => tile.CardID == cardID);

    public SceneObject Row(int index) => Panel.currentCardObjects[index].Object;

    public void Click(string name) => Click(Host.Find(name));

    public void Click(SceneObject thing)
    {
        Host.Click(thing);
        Host.WaitUntilQuiet();
    }

    public void Edit(int deckIndex) => Click(Decks[deckIndex].Object);

    public void Add(int cardID) => Click(Tile(cardID).Object.Find("Add")!);

    public void Remove(int row) => Click(Row(row).Find("fade/Remove")!);

    /// <param name="above">How many canvas units above the target's centre the card is dropped.</param>
    public void Drag(SceneObject from, SceneObject to, float above = 0)
    {
        Host.Drag(PointOf(from), PointOf(to) + new Vector2(0, above));
        Host.WaitUntilQuiet();
    }

    public void Back()
    {
        Host.PressBack();
        Host.WaitUntilQuiet();
    }

    /// <summary>
    /// Works only for options that raise the two-button popup: the last animated button in it is
    /// pressed as the confirmation.
    /// </summary>
    public void Choose(string option)
    {
        Click("DeckOptions");
        Click(option);
        Click(Host.Find<TwoButtonPopUpPanel>().Object.GetComponentsInChildren<ButtonAnimationComponent>()[^1].Object);
    }

    /// <summary>
    /// Dragging needs screen points, so the world position is converted with the canvas's own
    /// camera.
    /// </summary>
    public Vector2 PointOf(SceneObject thing) =>
        Player.Read(() => ScreenPoints.FromWorld(thing.Transform.Position, OverlapUIManager.Instance.myCanvas.Camera));
}
