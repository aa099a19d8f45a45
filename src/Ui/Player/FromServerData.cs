namespace ZarnGame.Ui;

/// <summary>What the server has sent since the player logged in.</summary>
public class FromServerData
{
    /// <summary>Each full load puts a new one in its place.</summary>
    public PlayerData playerData = new();

    /// <summary>Private messages by the other player.</summary>
    public readonly Dictionary<string, List<UserMessageDBEntity>> privateMessageDic = [];

    /// <summary>New decks that the server hasn't given a key yet.</summary>
    public readonly List<DeckDBEntity> notVerifyDeck = [];
    public readonly UnconfirmedDecks unconfirmedDecks = new();
    public readonly Dictionary<int, SimpleBattleReplay> replayList = [];
    public readonly List<int> lastFortuneCards = [];
    public ShoppingActUnionLeaderboardItem? shoppingActUnionRecord;

    /// <summary>Clears the data when the player returns to the login; replays stay.</summary>
    public void Clear()
    {
        playerData.SoftClearData();
        privateMessageDic.Clear();
        notVerifyDeck.Clear();
        unconfirmedDecks.Clear();
    }
}
