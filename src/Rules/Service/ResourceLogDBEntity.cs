/*
 * Holds one change of a resource as the quantities before and after and the change itself, with
 * the key of the logged request.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>How a logged request has changed what a player has.</summary>
[ProtoContract]
public class ResourceLogDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public int ReqResKey { get; set; }
    [ProtoMember(30)] public DateTime RequestDate { get; set; }
    [ProtoMember(40)] public string ResourceType { get; set; } = "";
    [ProtoMember(42)] public string fromGachaItemID { get; set; } = "";
    [ProtoMember(43)] public string itemName { get; set; } = "";
    [ProtoMember(45)] public int cardID { get; set; }
    /// <summary>
    /// The three quantities are set separately; nothing here derives one from the others.
    /// </summary>
    [ProtoMember(50)] public int BeforeQ { get; set; }
    [ProtoMember(60)] public int ChangedQ { get; set; }
    [ProtoMember(70)] public int AfterQ { get; set; }

    /// <summary>
    /// With 100 before, 80 after and -20 changed, the text ends in Q=100-&gt;80(-20).
    /// </summary>
    public override string ToString() => $"key={key},req={ReqResKey},Type={ResourceType},Q={BeforeQ}->{AfterQ}({ChangedQ})";
}
