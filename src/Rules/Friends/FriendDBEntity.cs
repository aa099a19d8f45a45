/*
 * Stores a friendship once for both players, with one new-message flag for each direction. The
 * methods take a player's key and pick the side, so callers needn't know who is Player1. A key
 * that isn't Player1_Key is taken as that of Player2, so pass only keys of these two.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>The friendship of two players.</summary>
[ProtoContract]
public class FriendDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string Player1_Key { get; set; } = "";
    [ProtoMember(30)] public string Player2_Key { get; set; } = "";
    [ProtoMember(40)] public bool Player1to2_HaveNewMessage { get; set; }
    [ProtoMember(50)] public bool Player2to1_HaveNewMessage { get; set; }

    public string FriendOf(string playerKey) => playerKey == Player1_Key ? Player2_Key : Player1_Key;

    /// <summary>
    /// Reads the direction that leads to the player, for Player1 the flag Player2to1.
    /// SetNewMessageFor has to choose by the same rule.
    /// </summary>
    public bool HasNewMessageFor(string playerKey) => playerKey == Player1_Key ? Player2to1_HaveNewMessage : Player1to2_HaveNewMessage;

    public void SetNewMessageFor(string playerKey, bool isNew)
    {
        if (playerKey == Player1_Key) Player2to1_HaveNewMessage = isNew;
        else Player1to2_HaveNewMessage = isNew;
    }
}
