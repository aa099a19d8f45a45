/*
 * Moves the client's settings between the public fields of this class and the device's
 * preferences, using each field's name as its storage key. Reflection picks the fields once by
 * type, so a new public int, float, string or enum field is stored without further code, while
 * renaming one loses its saved value. The password takes its own way through the device's
 * credentials, and the client flags have their own load and store methods, called last.
 */
using System.Reflection;
using Engine;

namespace ZarnGame;

public partial class ClientLocalData
{
    /// <summary>
    /// The same key serves the credentials and the older entry in the preferences.
    /// </summary>
    private const string PasswordKey = nameof(mStorePlayerPassword);

    // The password lies with the device's secrets instead.
    private static readonly FieldInfo[] storedFields =
    [
        .. typeof(ClientLocalData)
            .GetFields(BindingFlags.Public | BindingFlags.Instance)
            .Where(static field => field.Name != PasswordKey
                && (field.FieldType.IsEnum || field.FieldType == typeof(int) || field.FieldType == typeof(float) || field.FieldType == typeof(string))),
    ];

    /// <summary>
    /// Looked up anew on each use, so it follows the current world.
    /// </summary>
    private static Preferences Preferences => World.Current.Device.Preferences;

    /// <summary>What the device has no value for stays as it is.</summary>
    public void LoadFromPlayerPref()
    {
        foreach (var field in storedFields)
        {
            if (!Preferences.Has(field.Name)) continue;
            // The type of the field's present value picks the getter, and that value is also the
            // default. A boxed enum does not match the int arm, so it reaches the last one, which
            // reads a number and turns it back into the enum type.
            field.SetValue(this, field.GetValue(this) switch
            {
                float known => Preferences.GetFloat(field.Name, known),
                string known => Preferences.GetText(field.Name, known),
                int known => Preferences.GetInt(field.Name, known),
                var known => Enum.ToObject(field.FieldType, Preferences.GetInt(field.Name, Convert.ToInt32(known))),
            });
        }
        LoadPassword();
        ClientFlagsLoadFromPlayerPref();
    }

    public void SetToPlayerPref()
    {
        foreach (var field in storedFields) Store(field);
        StorePassword();
        ClientFlagsSetToPlayerPref();
    }

    /// <summary>Stores one setting alone; enumerations are only stored with all others.</summary>
    public void SetToPlayerPref(string member)
    {
        // A name that is unknown, or belongs to an enum or a field of another type, is ignored
        // without an error.
        if (member == PasswordKey) StorePassword();
        else if (storedFields.FirstOrDefault(field => field.Name == member && !field.FieldType.IsEnum) is { } field) Store(field);
    }

    public void SaveKeyAndValue(string key, string value) => Preferences.SetText(key, value);

    public string LoadValueByKey(string key) => Preferences.GetText(key);

    private void Store(FieldInfo field)
    {
        switch (field.GetValue(this))
        {
            case float value: Preferences.SetFloat(field.Name, value); break;
            case string value: Preferences.SetText(field.Name, value); break;
            // Takes ints and enums alike; an enum is stored as its number, which
            // LoadFromPlayerPref expects.
            case var value: Preferences.SetInt(field.Name, Convert.ToInt32(value)); break;
        }
    }

    private void LoadPassword()
    {
        var secrets = World.Current.Device.Credentials;
        // Earlier versions kept it in the open.
        if (Preferences.Has(PasswordKey))
        {
            // The password is written to the credentials before the open entry is removed, so a
            // stop in between does not lose it. An open entry replaces a secret already there.
            secrets.Set(PasswordKey, Preferences.GetText(PasswordKey));
            Preferences.Remove(PasswordKey);
            Preferences.Save();
        }
        if (secrets.Get(PasswordKey) is { } known) mStorePlayerPassword = known;
    }

    private void StorePassword()
    {
        // The stored secret is compared first, so an unchanged password is not written again.
        var secrets = World.Current.Device.Credentials;
        if (mStorePlayerPassword == "") secrets.Remove(PasswordKey);
        else if (secrets.Get(PasswordKey) != mStorePlayerPassword) secrets.Set(PasswordKey, mStorePlayerPassword);
    }
}
