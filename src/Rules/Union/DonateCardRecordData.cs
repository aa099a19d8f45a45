/*
 * Pairs a donation record with its donor's small player data. Both are nullable, as the
 * parameterless constructor leaves them unset until protobuf fills them in.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>A donation, as its receiver hears of it.</summary>
[ProtoContract]
public class DonateCardRecordData
{
    [ProtoMember(10)] public UnionPlayerDonateCardDBEntity? donateCardRecord { get; set; }
    [ProtoMember(20)] public SmallPlayerData? donatorSmallPlayerData { get; set; }

    public DonateCardRecordData() { }

    public DonateCardRecordData(UnionPlayerDonateCardDBEntity record, SmallPlayerData donator) =>
        (donateCardRecord, donatorSmallPlayerData) = (record, donator);
}
