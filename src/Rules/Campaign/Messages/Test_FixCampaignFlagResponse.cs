/*
 * Returns two optional lists, campaign ids and success flags, as the answer to the
 * Test_FixCampaignFlag operation.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class Test_FixCampaignFlagResponse : ResponseBase
{
    [ProtoMember(10)] public List<string>? campaignID_l;
    [ProtoMember(20)] public List<bool>? isSuccess_l;

    public Test_FixCampaignFlagResponse() { }

    /// <summary>
    /// If only the ids are given, isSuccess_l is null, so readers must test it before indexing.
    /// </summary>
    public Test_FixCampaignFlagResponse(List<string>? campaignIDL, List<bool>? isSuccessL = null)
    {
        campaignID_l = campaignIDL;
        isSuccess_l = isSuccessL;
    }

    public override int Code => (int)RelayOperationCode.Test_FixCampaignFlagOperation;
}
