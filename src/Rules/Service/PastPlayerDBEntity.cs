using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>An account of an earlier season of the game.</summary>
[ProtoContract]
public class PastPlayerDBEntity
{
    public int key { get; set; }
    public string playerKey { get; set; } = "";
    public LoginType LoginMethod { get; set; }
    public string AccountUniqueID { get; set; } = "";
    public string lastMachineCode { get; set; } = "";
    public string lastIP { get; set; } = "";
    public string lastCountry { get; set; } = "";
    /// <summary>The mail that welcomes its player back.</summary>
    public int targetRewardMail { get; set; }
    public bool isComeback { get; set; }
}
