using System.Reflection;
using Engine;

namespace ZarnGame.Ui;

public partial class ClientLocalData
{
    private const string PasswordKey = nameof(mStorePlayerPassword);
    private const string PlayerIdKey = nameof(mStorePlayerID);

    // The stored login is kept with the device's secrets instead: the id alone is enough for a quick login.
    private static readonly FieldInfo[] storedFields =
    [
        .. typeof(ClientLocalData)
            .GetFields(BindingFlags.Public | BindingFlags.Instance)
            .Where(static field => field.Name is not (PasswordKey or PlayerIdKey)
                && (field.FieldType.IsEnum || field.FieldType == typeof(int) || field.FieldType == typeof(string))),
    ];

    /// <summary>The device has logged in before, but has lost the account's key, so the next login can begin a new account.</summary>
    public bool HasLostLogin { get; private set; }

    private static Preferences Preferences => World.Current.Device.Preferences;

    /// <summary>What the device has no value for stays as it is.</summary>
    public void LoadFromPlayerPref()
    {
        foreach (var field in storedFields)
        {
            if (!Preferences.Has(field.Name)) continue;
            field.SetValue(this, field.GetValue(this) switch
            {
                string known => Preferences.GetText(field.Name, known),
                int known => Preferences.GetInt(field.Name, known),
                var known => Enum.ToObject(field.FieldType, Preferences.GetInt(field.Name, Convert.ToInt32(known))),
            });
        }
        var playerId = LoadSecret(PlayerIdKey);
        HasLostLogin |= playerId is null && storeLoginType != LoginType.None;
        mStorePlayerID = playerId ?? mStorePlayerID;
        mStorePlayerPassword = LoadSecret(PasswordKey) ?? mStorePlayerPassword;
        ClientFlagsLoadFromPlayerPref();
    }

    public void SetToPlayerPref()
    {
        foreach (var field in storedFields) Store(field);
        StoreLogin();
        ClientFlagsSetToPlayerPref();
    }

    /// <summary>Stores one setting alone; enumerations are only stored with all others.</summary>
    public void SetToPlayerPref(string member)
    {
        if (member is PasswordKey or PlayerIdKey) StoreLogin();
        else if (storedFields.FirstOrDefault(field => field.Name == member && !field.FieldType.IsEnum) is { } field) Store(field);
    }

    public void SaveKeyAndValue(string key, string value) => Preferences.SetText(key, value);

    public string LoadValueByKey(string key) => Preferences.GetText(key);

    private void Store(FieldInfo field)
    {
        switch (field.GetValue(this))
        {
            case string value: Preferences.SetText(field.Name, value); break;
            case var value: Preferences.SetInt(field.Name, Convert.ToInt32(value)); break;
        }
    }

    private void StoreLogin()
    {
        StoreSecret(PlayerIdKey, mStorePlayerID);
        StoreSecret(PasswordKey, mStorePlayerPassword);
    }

    private static string? LoadSecret(string key)
    {
        var secrets = World.Current.Device.Credentials;
        // Earlier versions kept it in the open.
        if (Preferences.Has(key))
        {
            secrets.Set(key, Preferences.GetText(key));
            Preferences.Remove(key);
            Preferences.Save();
        }
        return secrets.Get(key);
    }

    private static void StoreSecret(string key, string value)
    {
        var secrets = World.Current.Device.Credentials;
        if (value == "") secrets.Remove(key);
        else if (secrets.Get(key) != value) secrets.Set(key, value);
    }
}
