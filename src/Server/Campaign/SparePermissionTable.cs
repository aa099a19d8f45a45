using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>How many spare story permissions each player took on the last day that they took one.</summary>
internal sealed class SparePermissionTable() : RecordTable<string, SparePermissionTable.SparePermissions>("spare_permissions")
{
    [ProtoContract]
    internal sealed class SparePermissions
    {
        [ProtoMember(1)] public DateTime Day { get; set; }
        [ProtoMember(2)] public int Used { get; set; }
    }
}
