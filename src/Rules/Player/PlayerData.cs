using ProtoBuf;

namespace ZarnGame;

/// <summary>All records of a player's account.</summary>
[ProtoContract]
public partial class PlayerData
{
    [ProtoMember(10)] public LoginData? loginData;
    [ProtoMember(20)] public PlayerDBEntity? playerDBEntity;
    [ProtoMember(70)] public Dictionary<int, CardDBEntity>? playerCard = [];
    [ProtoMember(90)] public SortedDictionary<int, DeckDBEntity>? playerDeck = [];
    [ProtoMember(130)] public Dictionary<string, PlayerFlagDBEntity>? playerFlag = [];
    [ProtoMember(170)] public PlayerSettingDBEntity? playerSetting;

    public PlayerData()
    {
        loginData = new LoginData();
        playerDBEntity = new PlayerDBEntity();
        playerSetting = new PlayerSettingDBEntity();
    }
}
