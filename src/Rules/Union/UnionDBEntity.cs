using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A union of players.</summary>
[ProtoContract]
public class UnionDBEntity
{
    [ProtoMember(10)] public int UnionKey { get; set; }
    [ProtoMember(20)] public string Name { get; set; } = "";
    [ProtoMember(30)] public string Description { get; set; } = "";
    /// <summary>A <see cref="UnionJoinType"/>.</summary>
    [ProtoMember(40)] public int JoinType { get; set; }
    [ProtoMember(50)] public int TrophyRequired { get; set; }
    [ProtoMember(60)] public string IconName { get; set; } = "";
    /// <summary>The sum of its members' ratings.</summary>
    [ProtoMember(70)] public int Score { get; set; }
    /// <summary>The id of a row of the location table.</summary>
    [ProtoMember(80)] public int Location { get; set; }
    [ProtoMember(90)] public int DonationPoint { get; set; }
    [ProtoMember(100)] public DateTime LastRefreshDonationTime { get; set; }

    /// <summary>Copies the settings that leaders can change.</summary>
    public void UpdateSetting(UnionDBEntity newData)
    {
        Name = newData.Name;
        Description = newData.Description;
        JoinType = newData.JoinType;
        TrophyRequired = newData.TrophyRequired;
        IconName = newData.IconName;
        Location = newData.Location;
    }
}
