using ProtoBuf;

namespace ZarnGame;

/// <summary>An object that stands beside the track.</summary>
[ProtoContract]
[ProtoInclude(1, typeof(UselessSundryObject))]
[ProtoInclude(2, typeof(WonderSundry))]
public abstract class SundryObjectBase
{
    [ProtoMember(10)] public int index;
    /// <summary>The position in the world, not on the grid.</summary>
    [ProtoMember(20)] public float x;
    [ProtoMember(30)] public float y;
    [ProtoMember(40)] public float z;
    [ProtoMember(45)] public EDirection direction;
    [ProtoMember(50)] public string prefabName = "";

    public virtual void init() { }

    public virtual void SetPrefabName(string name) => prefabName = name;

    /// <summary>The name of the template that shows the object.</summary>
    public virtual string GetPrefabName() => prefabName;

    public virtual SundryObjectBase Clone() => (SundryObjectBase)MemberwiseClone();

    public virtual List<DisplayActionBase> OnPlayerStay(PlayerBase player, BattleModel model) => [];
}
